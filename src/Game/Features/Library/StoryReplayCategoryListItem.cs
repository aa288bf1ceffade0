using Game.Services.Texts;
using Game.Ui.Rows;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using static QvMetaTable.Tables.Client.StoryReplayData;

namespace Game.Features.Library;

/// <summary>A kind of stories. The chosen one glows.</summary>
public sealed class StoryReplayCategoryListItem : ListItem<StoryReplayCategoryListItem.ItemData>
{
    [Bind] private Text _txtCategoryName;
    [Bind] private GameObject _selected;
    [Bind] private GameObject[] _bookImgs;

    public static string GetCategoryText(CategoryType categoryType) => LocalText.GetString(categoryType switch
    {
        CategoryType.CampaignStory => "Contents_Title_Story_Campaign",
        CategoryType.SpecialStory => "Contents_Title_Story_Special",
        CategoryType.AdventStory => "Story_Replay_Category_Advent",
        _ => throw new ArgumentOutOfRangeException(nameof(categoryType), categoryType, null),
    });

    protected override void Show(ItemData data)
    {
        for (int i = 0; i < _bookImgs.Length; i++) _bookImgs[i].SetActive(i == (int)data.CategoryType);
        _txtCategoryName.Value = GetCategoryText(data.CategoryType);
        _selected.SetActive(data.Selected);
    }

    public sealed class ItemData(CategoryType categoryType) : ListItemData
    {
        public CategoryType CategoryType { get; } = categoryType;

        public bool Selected { get; set; }
    }
}
