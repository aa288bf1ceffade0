using System.Globalization;
using Game.Services.Films;
using Game.Shell;
using Game.Ui;
using Game.Ui.Pages;
using QvMetaTable.Custom;
using QvMetaTable.Tables.Client;
using static QvMetaTable.Tables.Client.StoryReplayData;

namespace Game.Features.Library;

/// <summary>The story shelf: kinds of books, the books of a kind, and the pages of a book. A page opens when its stage has been won.</summary>
public sealed class StoryReplayContent : ContentBase
{
    private StoryReplayPage? _page;

    public List<StoryReplayCategoryListItem.ItemData> CategoryDatas { get; } = [];

    public List<StoryReplayGroupListItem.ItemData> GroupDatas { get; } = [];

    public List<StoryReplayBookMarkListItem.ItemData> BookMarkDatas { get; } = [];

    public List<StoryReplayBookNPCListItem.ItemData> NPCDatas { get; } = [];

    public CategoryType CategoryType { get; private set; }

    /// <summary>The page at which the book is open.</summary>
    public int CurrentPage { get; private set; }

    private static StoryReplayCustomRepository Books => MetaTableManager.StoryReplayCustomRepository;

    public override async Task OnStartContentAsync()
    {
        PerformCategoryDatas();
        if (CategoryDatas.Count == 0)
        {
            // Where no story may be shown there is no shelf.
            ToastManager.ShowOpensSoon();
            return;
        }

        SelectCategory(CategoryDatas[0].CategoryType);
        await PageManager.OpenPageAsync(PageId.StoryReplay, page =>
        {
            _page = (StoryReplayPage)page;
            _page.OnInitialize(this);
        });
    }

    public void SelectCategory(CategoryType type)
    {
        CategoryType = type;
        foreach (var category in CategoryDatas) category.Selected = category.CategoryType == type;
        GroupDatas.Clear();
        foreach (int group in Books.GetAllCategoryGroupDic.GetValueOrDefault(type) ?? [])
            if (Books.GetAllGroupData(group) is [var first, ..]) GroupDatas.Add(new StoryReplayGroupListItem.ItemData(first));
        if (_page != null) _page.UpdateCategoryList();
    }

    /// <summary>Opens a book at its first page.</summary>
    public void SelectGroup(int groupId)
    {
        BookMarkDatas.Clear();
        foreach (var row in Books.GetAllGroupData(groupId)) BookMarkDatas.Add(new StoryReplayBookMarkListItem.ItemData(row, IsLocked(row)));
        if (BookMarkDatas.Count > 0) UpdatePage(BookMarkDatas[0].Row.Id);
        if (_page != null) _page.OpenBook();
    }

    public void SelectBookMark(int pageId)
    {
        UpdatePage(pageId);
        if (_page != null) _page.Book.UpdateView();
    }

    /// <summary>Tells the story of the page again. Until its end the back key belongs to it.</summary>
    public void ReplayStory()
    {
        if (_page == null || BookMarkDatas.Find(mark => mark.IsCurrent) is not { IsLock: false, Row: var row }) return;
        var page = _page;
        page.IsWaitEscape = true;
        void Done() => page.IsWaitEscape = false;
        if (row.ContentsType == StoryReplayData.Type.Video) VideoManager.PlayIntroVideo(VideoManager.PlayStep.Story, Done, 0, true);
        else GameService.Instance.StoryManager.PlayStoryByGroupId(row.StoryGroupId, Done, hideStoryOnFinished: true);
    }

    private static bool IsLocked(StoryReplayData row) =>
        row.UnlockType == StoryUnlockType.StageClear
        && int.TryParse(row.UnlockValue, CultureInfo.InvariantCulture, out int stage)
        && (DataManager.Campaign.ClearedStage?.StageId ?? 0) < stage;

    private void PerformCategoryDatas()
    {
        CategoryDatas.Clear();
        foreach (var type in Enum.GetValues<CategoryType>())
            if (Books.GetAllCategoryGroupDic.ContainsKey(type)) CategoryDatas.Add(new StoryReplayCategoryListItem.ItemData(type));
    }

    private void UpdatePage(int pageId)
    {
        CurrentPage = pageId;
        NPCDatas.Clear();
        foreach (var mark in BookMarkDatas)
        {
            mark.IsCurrent = mark.Row.Id == pageId;
            if (mark.IsCurrent)
                NPCDatas.AddRange(mark.Row.NpcId.Where(static id => id > 0).Select(static (id, i) => new StoryReplayBookNPCListItem.ItemData(id) { Index = i + 1 }));
        }
    }
}
