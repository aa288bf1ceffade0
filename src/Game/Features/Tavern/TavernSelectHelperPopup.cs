/*
 * Lets the player pick one helper out of those on offer and hands the choice to the tavern's
 * content. OnInitialize copies the content's present helper into _choice and builds the list; a
 * click on a row changes only _choice, then redraws the details and the list. OnClickSelect alone
 * writes the choice back, so closing the popup in another way leaves the content's helper as it
 * was.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Helpers;
using Game.Ui.Rows.Rewards;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Tables;
using HelperItem = Game.Ui.Rows.Helpers.HelperListItem.HelperListItemData;

namespace Game.Features.Tavern;

/// <summary>Whom to call among the helpers, and how likely they are to come.</summary>
public sealed class TavernSelectHelperPopup : Popup<TavernSwipeContent>
{
    [Bind] private GameObject _goInfo;
    [Bind] private GameObject _goNobody;
    [Bind] private HelperPortraitListItem _selected;
    [Bind] private Text _txtName;
    [Bind] private Text _txtRate;
    [Bind] private ListView _scrollList;
    [Bind] private Button _btnSelect;

    private List<HelperItem> _helpers = [];
    /// <summary>
    /// The helper marked in this popup, not yet the content's; null until one is chosen.
    /// </summary>
    private HelperData? _choice;

    public override void OnInitialize(IContent content)
    {
        base.OnInitialize(content);
        _choice = _content.SelectedHelper;
        _helpers = [];
        // An offer whose helper is not in the table is left out. The number given to each item is
        // the count so far, so it matches the place in the list even after a gap.
        foreach (var offer in MetaTableManager.HelperGachaCustomRepository.GetAllList())
            if (MetaTableManager.HelperRepository.Get(offer.HelperId) is { } helper)
                _helpers.Add(new HelperItem(_helpers.Count, helper, DataManager.Helper.ContainsHelper(helper.Id)));
        // Comes after the list is filled, because the count is passed here and UpdateHelper looks
        // rows up by index.
        _scrollList.Init<HelperTavernListItem>(_helpers.Count, UpdateHelper);
        _scrollList.Refill();
        UpdateSelectInfo();
    }

    protected override void OnStarted() => _btnSelect.Clicked += OnClickSelect;

    private void UpdateHelper(HelperTavernListItem row, int index)
    {
        row.UpdateView(_helpers[index]);
        // Compared by id, so the mark does not depend on both being the same object; without a
        // choice no row is marked.
        row.UpdateSelect(_choice != null && _helpers[index].HelperData?.Id == _choice.Id);
        // Assigned and not added, so a row that is filled repeatedly still reports a click once.
        row.ClickEvent = OnClick_ListItem;
        HelperTips.Attach(row);
    }

    private void OnClick_ListItem(ListItem.ListItemData data)
    {
        _choice = ((HelperItem)data).HelperData;
        UpdateSelectInfo();
        // The mark has to leave the old row and appear on the new one, and UpdateHelper decides
        // that per row.
        _scrollList.Refresh();
    }

    private void UpdateSelectInfo()
    {
        _goInfo.SetActive(_choice != null);
        _goNobody.SetActive(_choice == null);
        _btnSelect.LooksEnabled = _choice != null;
        // Without a choice there is no name or rate to fill in, and the lines below read from it.
        if (_choice == null) return;
        _selected.UpdateView(new HelperPortraitListItem.HelperPortraitListItemData(0, _choice));
        _txtName.Value = LocalText.GetString(_choice.StrName);
        _txtRate.Value = LocalText.GetStringFormat("Tavern_Chance", UIUtils.ToRateString(TavernPrizeRateNoticePopup.RateOfHelper(_choice)));
    }

    private void OnClickSelect()
    {
        if (_choice == null || _content == null) return;
        // Also refreshes the page behind, which shows its call keys for helpers only once one is
        // selected.
        _content.SetSelectedHelperData(_choice);
        Close();
    }
}
