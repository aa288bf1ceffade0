using Game.Services.Texts;
using Game.Shell;
using Game.Stories;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Heroes;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Decks;

/// <summary>All heroes who may come. A tap puts one into the next free place or takes one out, a long press shows the hero.</summary>
public sealed class DeckSetupHeroListView : ContentPart<DeckSetupContent>
{
    private static readonly string[] Orders = ["Common_Power", "HeroInfo_Sort_Level", "HeroInfo_Sort_Star", "HeroInfo_Sort_Element", "HeroInfo_Sort_Class"];

    [Bind] private UISortDropdown _dropdown;
    [Bind] private ListView _scroll;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _scroll.Init<DeckHeroListItem>(_content.HeroListItemDatas.Count, UpdateScrollItem);
        var (choices, page) = (DataManager.SortDropdown, DataManager.GameMode.GetModePageId());
        _dropdown.OnInitialize(UpdateHeroSort, [.. Orders.Select(LocalText.GetString)], choices.GetDeckHeroDescending(page));
        _dropdown.SetListItemIndex((int)choices.GetDeckHeroSortType(page));
    }

    /// <summary>Somebody may have joined while the player was away.</summary>
    public void UpdateView()
    {
        _scroll.SetCount(_content.HeroListItemDatas.Count);
        _scroll.Refresh();
    }

    private void UpdateHeroSort(bool isDescending)
    {
        _content.UpdateHeroSort(_dropdown.SelectIndex, isDescending);
        _scroll.Refill();
    }

    private void UpdateScrollItem(DeckHeroListItem row, int index)
    {
        var data = _content.HeroListItemDatas[index];
        (data.Index, data.IsSelected) = (index, _content.IsHeroInDeck(data.HeroId));
        row.UpdateView(data);
        row.ClickEvent = OnClick_HeroListItem;
        row.ClickPressEvent = OnClick_Press;
    }

    private void OnClick_HeroListItem(ListItem.ListItemData data)
    {
        if (data is not DeckHeroListItem.DeckHeroListItemData hero) return;
        if (!_content.ToggleHero(hero.HeroId)) ToastManager.ShowSystemMsgStringId("Common_DeckSet_TeamMaximum");
    }

    private void OnClick_Press(ListItem.ListItemData data)
    {
        if (data is DeckHeroListItem.DeckHeroListItemData hero && !GameService.Instance.TutorialManager.IsPlaying(TutorialType.OutGame)) _content.OnHeroDetailMove(hero);
    }
}
