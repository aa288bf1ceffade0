/*
 * Presents one helper with picture, name, stars, boosts and bonus block, either at once or after
 * an entrance. ShowAsync fills in the data, then calls ShowAnimStop or starts the Enter routine.
 * ShowAnimStop sets the final state for both ways: Enter ends in it and the skip button jumps to
 * it at any moment, so it has to settle whatever Enter has changed or left running.
 */
using System.Collections;
using System.Numerics;
using Game.Data;
using Game.Services.Assets;
using Game.Services.Sounds;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Rows;
using Game.Ui.Rows.Rewards;
using Game.Ui.Tooltips;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Skeletons;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;
using QvEngine.Widgets;
using QvMetaTable.Repositories.Client;

namespace Game.Features.Helpers;

/// <summary>A helper introduces itself. With an entrance it first comes out of the dark, says hello and shows what it can do.</summary>
public sealed class CommonHelperInfoPopup : Popup, IPopupFor<HelperToShow>
{
    private const string Idle = "idle";
    private const float TooltipWidth = 500;

    [Bind] private SkeletonGraphic _sgIllust;
    [Bind] private Transform _stand;
    [Bind] private CanvasGroup _cgBlack;
    [Bind] private Text _tmpName;
    [Bind] private UIStarGrade _starGrade;
    [Bind] private GameObject _goSkillInfo;
    [Bind] private CanvasGroup _goBalloon;
    [Bind] private Text _txtSpeech;
    [Bind] private HelperBattleBoostListItem[] _boosts = [];
    [Bind] private HelperBonusBlock _bonusBlock;
    [Bind] private Button _btnBonusBlock;
    [Bind] private Button _btnClose;
    [Bind] private Button _btnSkip;

    private QvMetaTable.Tables.HelperData? _helper;
    private Routine? _entrance;

    public Task ShowAsync(HelperToShow what)
    {
        // Has to come first, because Enter takes the length of its last wait from the speech text
        // set here.
        SetData(what.Helper);
        if (!what.IsAnim)
        {
            ShowAnimStop();
            return Task.CompletedTask;
        }

        // Only an entrance makes a sound, and a helper won as a reward gets this one on top.
        if (what.IsRewarded) SoundManager.PlayUISound(SoundManager.Efx.HelperAppearance);
        SoundManager.PlayUISound(SoundManager.Efx.OpenHelperInfo);
        // Kept so that ShowAnimStop can end the routine when the player skips.
        _entrance = StartRoutine(Enter());
        return Task.CompletedTask;
    }

    /// <summary>Somebody new is not brushed aside by accident.</summary>
    public override bool OnClick_Escape() => false;

    protected override void OnStarted()
    {
        _btnClose.Clicked += Close;
        _btnSkip.Clicked += ShowAnimStop;
        _btnBonusBlock.Clicked += OnClick_BonusItemTooltip;
        // The position is read at the tap, not when the handler is attached, so the tooltip
        // follows where the slot then stands.
        foreach (var boost in _boosts) boost.ClickEvent = data => OnClick_BoostItemTooltip(data, boost.Transform.Position);
    }

    private void SetData(QvMetaTable.Tables.HelperData helper)
    {
        _helper = helper;
        _tmpName.Value = LocalText.GetString(helper.StrName);
        _starGrade.SetStarGrade((int)helper.BirthGrade, false, 0);
        GameUtils.SetSpineHelperId(_sgIllust, helper.Id, HelperSpineViewType.Gacha);
        for (int i = 0; i < _boosts.Length; i++)
        {
            // Comes out as 0 when the helper has no boost for this slot or the boost has no row in
            // the table, and the slot is then hidden. With two boosts and four slots, slots 2 and
            // 3 are hidden.
            int itemId = i < helper.Boosts.Length ? MetaTableManager.BoostRepository.Get(helper.Boosts[i].Id)?.ItemId ?? 0 : 0;
            _boosts[i].GameObject.SetActive(itemId > 0);
            if (itemId > 0) _boosts[i].UpdateView(new HelperBattleBoostListItem.HelperBattleBoostListItemData(i, itemId, 0));
        }

        _bonusBlock.UpdateView(MetaTableManager.BonusBlockRepository.Get(helper.BonusBlockId), true);
        var script = MetaTableManager.UnitScriptGroupRepository.Get(helper.UnitDialogScriptId ?? "");
        _txtSpeech.Value = LocalText.GetScriptString(script?.UnitInfoPopUp);
    }

    private void ShowAnimStop()
    {
        // Stopped before anything is reset, so the routine cannot go on and darken or hide things
        // again.
        StopRoutine(_entrance);
        // The growing runs as a tween of its own, so stopping the routine does not end it. It has
        // to be killed before the scale is set to its final value.
        Tween.KillAll(_stand);
        _stand.Scale = Vector2.One;
        _cgBlack.GameObject.SetActive(false);
        _goBalloon.GameObject.SetActive(false);
        _btnSkip.GameObject.SetActive(false);
        _sgIllust.Play(Idle);
        ShowAbilities(true);
        _starGrade.StartStarAnim();
    }

    /// <summary>
    /// The close button comes and goes with the abilities. As escape does nothing here, skipping is
    /// the player's way on during the entrance.
    /// </summary>
    private void ShowAbilities(bool isShown)
    {
        _goSkillInfo.SetActive(isShown);
        _starGrade.SetActive(isShown);
        _btnClose.GameObject.SetActive(isShown);
    }

    private IEnumerator Enter()
    {
        // Without a speech the entrance takes about 0.5 + 0.45 = 0.95 seconds.
        const float DarkSeconds = 0.5f, GrowSeconds = 0.45f, WordSeconds = 1.8f;
        ShowAbilities(false);
        _btnSkip.GameObject.SetActive(true);
        _goBalloon.GameObject.SetActive(false);
        _cgBlack.GameObject.SetActive(true);
        // The fade below runs from here down to 0, so the cover has to start out fully opaque.
        _cgBlack.Alpha = 1;
        _stand.Scale = new Vector2(0.4f);
        yield return _cgBlack.FadeTo(0, DarkSeconds);
        _stand.ScaleTo(1, GrowSeconds).SetEase(Ease.OutBack);
        // The tween above is not awaited itself; this wait has the same length, so the balloon
        // appears when the growing is done.
        yield return Wait.Seconds(GrowSeconds);
        _goBalloon.GameObject.SetActive(_txtSpeech.Value.Length > 0);
        // An empty speech shows no balloon and waits 0 seconds. Otherwise the text decides how
        // long it stays.
        yield return Wait.Seconds(_txtSpeech.Value.Length > 0 ? LocalText.SecondsToRead(_txtSpeech.Value, WordSeconds) : 0);
        ShowAnimStop();
    }

    private static void OnClick_BoostItemTooltip(ListItem.ListItemData data, Vector2 place)
    {
        // Rows without boost data show no tooltip.
        if (data is not HelperBattleBoostListItem.HelperBattleBoostListItemData { BoostData: { } boost }) return;
        HelperDataManager.ShowBoostItemTooltip(boost, TooltipPivotType.Down, TextAlign.Left, TooltipWidth);
        TooltipManager.SetPosition(place);
    }

    private void OnClick_BonusItemTooltip()
    {
        // Without a helper the lookup uses 0, and when no block is found no tooltip opens.
        if (MetaTableManager.BonusBlockRepository.Get(_helper?.BonusBlockId ?? 0) is not { } block) return;
        HelperDataManager.ShowBonusBlockTooltip(block, TooltipPivotType.Down, TextAlign.Left, TooltipWidth);
        // Placed after the tooltip is shown, at the button's present position.
        TooltipManager.SetPosition(_btnBonusBlock.Transform.Position);
    }
}
