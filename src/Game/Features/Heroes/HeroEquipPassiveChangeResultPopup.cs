/*
 * Presents a drawn passive skill and collects the player's decision before the offer expires.
 * ShowRoll resets the popup to a face-down card and starts the countdown; it runs on Open and
 * again from the content after a redraw while the popup is open. Turn then reveals the card, and
 * only after that do the choice and its buttons appear. Confirming, redrawing and running out of
 * time are all handled by the content.
 */
using System.Globalization;
using Game.Services.Texts;
using Game.Ui.Popups;
using Game.Ui.Widgets;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>The card is turned: the player keeps the old skill, takes the new one or draws again. Nothing else closes this.</summary>
public sealed class HeroEquipPassiveChangeResultPopup : Popup<HeroEquipPassiveContent>
{
    private const float TurnSeconds = 0.2f;
    /// <summary>
    /// WriteTime stays empty until less than LastMinutes + 1 = 3 minutes are left: at 3:00 it
    /// writes nothing, at 2:59 it fills in 02 and 59.
    /// </summary>
    private const int LastMinutes = 2;

    [Bind] private Text _txtGuide;
    [Bind] private Countdown _countdown;
    [Bind] private HeroEquipPassiveSlot _curPassive;
    [Bind] private HeroEquipPassiveSlot _newPassive;
    [Bind] private ToggleGroup _choice;
    [Bind] private GameObject _goChecks;
    [Bind] private GameObject _goButtons;
    [Bind] private Button _btnShow;
    [Bind] private Button _btnRetry;
    [Bind] private Button _btnSelect;

    public override void Open(bool playOpenSound = true)
    {
        base.Open(playOpenSound);
        ShowRoll();
    }

    public override bool OnClick_Escape() => false;

    /// <summary>The new skill lies there, face down.</summary>
    public void ShowRoll()
    {
        _curPassive.SetData(_content.Piece.PassiveSkillId);
        _newPassive.SetData(_content.NewPassiveSkillId);
        // Must follow SetData, which turns the slot face up and would give the new skill away.
        _newPassive.SetActiveSlot(false);
        // -1 selects neither skill. The select button is greyed out by hand on the next line, so
        // the reset does not depend on the Changed handler.
        _choice.SelectQuietly(-1);
        _btnSelect.LooksEnabled = false;
        ShowKeys(false);
        _countdown.Begin(_content.ExpiresAt, _content.OnTimeOutDonePop, WriteTime);
    }

    /// <summary>The player has chosen, and no time runs out any more.</summary>
    public void StopTime() => _countdown.Stop();

    protected override void OnStarted()
    {
        _btnShow.Clicked += Turn;
        _choice.Changed += index => _btnSelect.LooksEnabled = index >= 0;
        _btnRetry.Clicked += () => _content.OnRetryConfirmPop();
        _btnSelect.Clicked += () =>
        {
            // Index 1 stands for the new skill and 0 for the old one; with nothing selected the
            // button looks disabled and the click is ignored.
            if (_btnSelect.LooksEnabled) _content.OnSelectConfirmPop(_choice.Selected == 1);
        };
    }

    protected override void OnHidden() => StopTime();

    private void ShowKeys(bool isTurned)
    {
        _goButtons.SetActive(isTurned);
        _goChecks.SetActive(isTurned);
        _btnShow.GameObject.SetActive(!isTurned);
        _txtGuide.Value = LocalText.GetString(isTurned ? "Equip_Change_Passive_Result_Guide" : "Equip_Change_Passive_Result_Guide2");
    }

    private void Turn()
    {
        // Hidden before the animation starts, so that a second tap cannot start another turn.
        _btnShow.GameObject.SetActive(false);
        // The card narrows to width 0, swaps its face while it cannot be seen, and widens again.
        // The keys come after both halves, 0.4 seconds in all.
        _newPassive.Transform.ScaleTo(new System.Numerics.Vector2(0, 1), TurnSeconds).SetEase(Ease.OutQuad).OnComplete(() =>
        {
            _newPassive.SetActiveSlot(true);
            _newPassive.Transform.ScaleTo(1, TurnSeconds).SetEase(Ease.OutQuad).OnComplete(() => ShowKeys(true));
        });
    }

    /// <summary>Time is no matter until little of it is left.</summary>
    private static string WriteTime(TimeSpan left) => left.TotalMinutes >= LastMinutes + 1 ? "" : LocalText.GetStringFormat(
        "Equip_Change_Passive_Time_Remaining", ((int)left.TotalMinutes).ToString("D2", CultureInfo.InvariantCulture), left.Seconds.ToString("D2", CultureInfo.InvariantCulture));
}
