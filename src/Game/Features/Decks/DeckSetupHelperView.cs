using Game.Data;
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvMetaTable.Defines;
using ContentsType = QvApiModels.ContentsUnlock.ContentsType;

namespace Game.Features.Decks;

/// <summary>Who comes along, and with what.</summary>
public sealed class DeckSetupHelperView : ContentPart<DeckSetupContent>
{
    private const float TooltipWidth = 500;

    [Bind] private GameObject _goLock;
    [Bind] private GameObject _brdHelper;
    [Bind] private GameObject _brdNoHelper;
    [Bind] private HelperPortraitListItem _portrait;
    [Bind] private Text _txtName;
    [Bind] private HelperBattleBoostListItem[] _boosts = [];
    [Bind] private HelperBonusBlock _bonusBlock;
    [Bind] private Button _btnBonusBlock;
    [Bind] private Button _btnReset;
    [Bind] private Button[] _btnSetups = [];
    [Bind] private AdventDeckLock _adventDeckLock;

    public void UpdateView()
    {
        bool isShut = HeroDataManager.IsContentsLock(ContentsType.SelectHelper);
        var helper = isShut || _content.IsTutorial ? null : DataManager.Helper.SelectedHelper;
        _goLock.SetActive(isShut);
        _brdHelper.SetActive(helper != null);
        _brdNoHelper.SetActive(!isShut && helper == null);
        if (helper == null) return;
        bool isLocked = SetAdventDeckLock(helper.HelperId);
        _txtName.Value = LocalText.GetString(helper.MetaData?.StrName);
        _portrait.UpdateView(new HelperPortraitListItem.HelperPortraitListItemData(0, helper.MetaData, !isLocked));
        _bonusBlock.UpdateView(helper.BonusBlock, true);

        // The bag may hold more by now.
        helper.Update(null);
        for (int i = 0; i < _boosts.Length; i++)
        {
            _boosts[i].GameObject.SetActive(i < helper.Boosts.Length);
            if (i < helper.Boosts.Length) _boosts[i].UpdateView(new HelperBattleBoostListItem.HelperBattleBoostListItemData(i, helper.Boosts[i], true, true));
        }
    }

    protected override void OnStarted()
    {
        _portrait.ClickEvent = _ => OnClick_OpenHelperSetup();
        foreach (var button in _btnSetups) button.Clicked += OnClick_OpenHelperSetup;
        foreach (var boost in _boosts) boost.ClickEvent = data => OnClick_BoostItemTooltip(data, boost);
        _btnBonusBlock.Clicked += OnClick_BonusItemTooltip;
        _btnReset.Clicked += _content.ResetSelectedDeckHelper;
    }

    /// <summary>Whoever fought the parade's boss rests.</summary>
    private bool SetAdventDeckLock(int helperId)
    {
        bool isRaid = DataManager.GameMode.GameMode == GameMode.Advent && DataManager.Advent.AttType == AdventDataManager.AttackType.Raid;
        long endTime = isRaid ? DataManager.Advent.RaidLockedEndTimeHelper(helperId) : 0;
        _adventDeckLock.UpdateView(endTime, () =>
        {
            DataManager.Advent.RemoveRaidLockedHelper(helperId);
            _content.UpdateView();
        });
        return endTime > 0;
    }

    private void OnClick_OpenHelperSetup() => DataManager.ContentUnlock.OpenContent(ContentsType.SelectHelper, _content.StartHelperSetup);

    private static void OnClick_BoostItemTooltip(ListItem.ListItemData data, Component cell)
    {
        if (data is not HelperBattleBoostListItem.HelperBattleBoostListItemData { BoostData: { } boost }) return;
        HelperDataManager.ShowBoostItemTooltip(boost, TooltipPivotType.Down, TextAlign.Left, TooltipWidth);
        TooltipManager.SetPosition(cell.Transform.Position);
    }

    private void OnClick_BonusItemTooltip()
    {
        if (DataManager.Helper.SelectedHelper?.BonusBlock is not { } block) return;
        HelperDataManager.ShowBonusBlockTooltip(block, TooltipPivotType.Down, TextAlign.Left, TooltipWidth);
        TooltipManager.SetPosition(_btnBonusBlock.Transform.Position);
    }
}
