using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Popups;
using SkyIslandData = QvMetaTable.Tables.SkyIslandData;

namespace Game.Features.Islands;

/// <summary>One island and its stages, which are played in their order.</summary>
public sealed class SkyIslandDetailContent : ContentBase
{
    private SkyIslandContent _content = null!;
    private SkyIslandDetailPage? _view;

    public SkyIslandListItem.SkyIslandListItemData? ListItemData { get; private set; }

    public SkyIslandData? SkyIslandData { get; private set; }

    public List<SkyIslandStageListItem.SkyIslandStageListItemData> StageListData { get; } = [];

    public bool ShowGuide => !string.IsNullOrEmpty(SkyIslandData?.DescTitleMain);

    public void SetContent(SkyIslandContent content) => _content = content;

    /// <summary>Whether the stage of this island is open: all before it are won.</summary>
    public bool CanPlay(int stageId) => StageListData.Find(stage => stage.Id == stageId)?.CanPlay == true;

    public void SetData(SkyIslandListItem.SkyIslandListItemData data)
    {
        ListItemData = data;
        SkyIslandData = MetaTableManager.SkyIslandRepository.Get(data.Id);
        DataManager.SkyIsland.SetSkyIslandData(SkyIslandData);
        StageListData.Clear();
        if (SkyIslandData is not { } island) return;
        bool isOpen = true;
        for (int id = island.MinStageId; id <= island.MaxStageId; id++)
        {
            if (MetaTableManager.SkyIslandStageRepository.Get(id) is not { } row) continue;
            bool isCleared = DataManager.SkyIsland.ClearedStages.Contains(id);
            StageListData.Add(new SkyIslandStageListItem.SkyIslandStageListItemData
            {
                Index = StageListData.Count,
                Id = id,
                IslandDifficulty = row.Difficulty,
                NeedApId = island.ApCurrencyId,
                NeedCount = row.ApCost,
                RecommendPower = row.RecommendPower,
                RewardList = UIUtils.GetRewardItemDatas(row.ClearRewardId),
                IsCleared = isCleared,
                CanPlay = isOpen,
                Number = id - island.MinStageId + 1,
            });
            isOpen &= isCleared;
        }
    }

    public void OpenPage()
    {
        PageManager.OpenPage(PageId.SkyIslandDetail, page => (_view = (SkyIslandDetailPage)page).OnInitialize(this));
        if (SkyIslandData is { } island) DataManager.SkyIsland.SetLastStageListEnter(island.Id);
    }

    public void ClosePage()
    {
        if (_view != null && _view.IsOpened) _view.Close();
    }

    public void OnSelectStage(int stageId) => _ = _content.OnReqSkyIsland(stageId);

    public void ForceRejoin() => _ = _content.ForceRejoin();

    /// <summary>Only sections that have both a title and a text.</summary>
    public void OnSelectGuide()
    {
        if (SkyIslandData is not { } island) return;
        (string? Title, string? Body)[] sections = [(island.DescTitle01, island.DescBody01), (island.DescTitle02, island.DescBody02), (island.DescTitle03, island.DescBody03)];
        var written = Array.FindAll(sections, static section => !string.IsNullOrEmpty(section.Title) && !string.IsNullOrEmpty(section.Body));
        PopupManager.OpenGuidePopup(new GuidePopup.GuideData(
            LocalText.GetString(island.DescTitleMain),
            Array.ConvertAll(written, static section => LocalText.GetString(section.Title)),
            Array.ConvertAll(written, static section => LocalText.GetString(section.Body))));
    }
}
