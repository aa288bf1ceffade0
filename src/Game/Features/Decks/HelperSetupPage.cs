using Game.Services.Assets;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Pages;
using Game.Ui.Rows;
using Game.Ui.Rows.Helpers;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Decks;

/// <summary>Above the one who was chosen, below all who would like to come along.</summary>
public sealed class HelperSetupPage : Page<HelperSetupContent>
{
    [Bind] private GameObject _brdSelectedHelper;
    [Bind] private GameObject _brdNoSelectedHelper;
    [Bind] private Text _txtName;
    [Bind] private SkeletonGraphic _sg;
    [Bind] private HelperDetailBattleBonusItem _bonusItem;
    [Bind] private HelperDetailBattleBoostItem[] _boostItems = [];
    [Bind] private GameObject _brdNoHelper;
    [Bind] private ListView _scroll;
    [Bind] private UISortDropdown _dropdown;
    [Bind] private Button _btnReset;
    [Bind] private Button _btnConfirm;
    [Bind] private Button _btnBack;

    private int _shownHelperId;

    public override PageId GetId() => PageId.HelperSetup;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _brdNoHelper.SetActive(_content.HelperItemDatas.Count == 0);
        _scroll.Init<HelperSetupListItem>(_content.HelperItemDatas.Count, UpdateScrollItem);
        var (choices, page) = (DataManager.SortDropdown, DataManager.GameMode.GetModePageId());
        _dropdown.OnInitialize(UpdateHelperSort, [LocalText.GetString("HeroInfo_Sort_Star")], choices.GetDeckHelperDescending(page));
        _dropdown.SetListItemIndex((int)choices.GetDeckHelperSortType(page));
        _shownHelperId = 0;
        PerformSelectedHelper();
    }

    protected override void OnStarted()
    {
        _btnBack.Clicked += () => OnClick_Escape();
        _btnReset.Clicked += () => Choose(_content.SelectedHelperId);
        _btnConfirm.Clicked += OnClick_Confirm;
    }

    private void UpdateHelperSort(bool isDescending)
    {
        _content.UpdateHelperSort(_dropdown.SelectIndex, isDescending);
        _scroll.Refill();
    }

    private void UpdateScrollItem(HelperSetupListItem row, int index)
    {
        var data = _content.HelperItemDatas[index];
        data.Index = index;
        data.HelperListItemData.IsSelected = data.HelperListItemData.HelperId == _content.SelectedHelperId;
        row.UpdateView(data);
        row.ClickEvent = OnClick_ListItem;
        row.ActionDone = OnRested;
        HelperTips.Attach(row.Helper);
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        if (data is HelperSetupListItem.ItemData helper) Choose(helper.HelperListItemData.HelperId);
    }

    private void Choose(int helperId)
    {
        _content.ToggleHelper(helperId);
        _scroll.Refresh();
        PerformSelectedHelper();
    }

    private void OnRested(HelperSetupListItem.ItemData data)
    {
        _content.PerformHelperData();
        _content.UpdateHelperSort(_dropdown.SelectIndex, DataManager.SortDropdown.GetDeckHelperDescending(DataManager.GameMode.GetModePageId()));
        _scroll.Refresh();
    }

    private void PerformSelectedHelper()
    {
        var helper = _content.SelectedItem?.HelperListItemData;
        _brdSelectedHelper.SetActive(helper != null);
        _brdNoSelectedHelper.SetActive(helper == null);
        _btnReset.LooksEnabled = helper != null;
        _btnConfirm.LooksEnabled = helper != null || _content.HasChanged;
        if (helper == null || helper.HelperId == _shownHelperId) return;
        _shownHelperId = helper.HelperId;
        _txtName.Value = LocalText.GetString(helper.HelperData?.StrName);
        GameUtils.SetSpineHelperId(_sg, helper.HelperId, HelperSpineViewType.DeckSetup);
        _bonusItem.UpdateView(helper.BonusBlock);
        for (int i = 0; i < _boostItems.Length; i++) _boostItems[i].UpdateView(helper.BoostListItemDatas.ElementAtOrDefault(i));
    }

    /// <summary>Whoever comes along already does so still.</summary>
    private void OnClick_Confirm()
    {
        if (!_btnConfirm.LooksEnabled)
        {
            ToastManager.ShowSystemMsgStringId("Deck_Helper_Nobody");
            return;
        }

        Close();
        _content.UpdateCurrentDeckHelper();
    }
}
