using Game.Services.Texts;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Expeditions;
using Game.Ui.Widgets;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Expeditions;

/// <content>The heroes and the helpers to choose from.</content>
public sealed partial class ExpeditionDeckSetupPage
{
    [Bind] private ToggleGroup _tabs;
    [Bind] private UISortDropdown _uiSortHero;
    [Bind] private ListView _loopScrollHero;
    [Bind] private UISortDropdown _uiSortHelper;
    [Bind] private ListView _loopScrollHelper;

    private void InitializeLists()
    {
        var (choices, stars) = (DataManager.SortDropdown, LocalText.GetString("HeroInfo_Sort_Star"));
        _loopScrollHero.Init<ExpeditionDeckHeroListItem>(_content.HeroDatas.Count, FillHero);
        _uiSortHero.OnInitialize(
            UpdateSortHero, [stars, LocalText.GetString("HeroInfo_Sort_Element"), LocalText.GetString("HeroInfo_Sort_Class")], choices.GetExpeditionHeroDescending());
        _loopScrollHelper.Init<ExpeditionDeckHelperListItem>(_content.HelperDatas.Count, FillHelper);
        _uiSortHelper.OnInitialize(UpdateSortHelper, [stars], choices.GetDeckHelperDescending(PageId.ExpeditionDeckSetup));
    }

    /// <summary>A list is sorted when it is first looked at.</summary>
    [Bind]
    private void OnTab(int tab)
    {
        bool isHero = tab != 1;
        _loopScrollHero.GameObject.SetActive(isHero);
        _uiSortHero.GameObject.SetActive(isHero);
        _loopScrollHelper.GameObject.SetActive(!isHero);
        _uiSortHelper.GameObject.SetActive(!isHero);
        if (isHero) _uiSortHero.SetListItemIndex((int)DataManager.SortDropdown.GetExpeditionHeroSortType());
        else _uiSortHelper.SetListItemIndex((int)DataManager.SortDropdown.GetDeckHelperSortType(PageId.ExpeditionDeckSetup));
    }

    private void UpdateSortHero(bool isDescending)
    {
        _content.UpdateHeroSort(_uiSortHero.SelectIndex, isDescending);
        _loopScrollHero.Refill();
    }

    private void UpdateSortHelper(bool isDescending)
    {
        _content.UpdateHelperSort(_uiSortHelper.SelectIndex, isDescending);
        _loopScrollHelper.Refill();
    }

    private void FillHero(ExpeditionDeckHeroListItem row, int index)
    {
        row.UpdateView(_content.HeroDatas[index]);
        row.ClickEvent = data => OnClick_ListItemHero(row, data);
    }

    private void FillHelper(ExpeditionDeckHelperListItem row, int index)
    {
        row.UpdateView(_content.HelperDatas[index]);
        row.ClickEvent = data => OnClick_ListItemHelper(row, data);
    }

    private void OnClick_ListItemHero(ExpeditionDeckHeroListItem row, ListItem.ListItemData data)
    {
        if (data is not ExpeditionDeckHeroListItem.ExpeditionDeckHeroListItemData { IsExploring: false, UnitData: { } unit } hero) return;
        row.UpdateSelect(hero.IsSelect = _content.UpdateSelectHeroItem(unit.Id));
        UpdateSelect(false);
    }

    private void OnClick_ListItemHelper(ExpeditionDeckHelperListItem row, ListItem.ListItemData data)
    {
        if (data is not ExpeditionDeckHelperListItem.ExpeditionDeckHelperListItemData { IsExploring: false } helper) return;
        row.UpdateSelect(helper.IsSelect = _content.UpdateSelectHelperItem(helper.HelperId));
        UpdateSelect(false);
    }
}
