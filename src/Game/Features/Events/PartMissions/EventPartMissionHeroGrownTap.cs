/*
 * Draws one stop with its picture, title, mark and click. Show keeps the last state, and compares
 * it with the new one to find out whether the stop has just opened. DoUnlockAnim can also be
 * called from outside to play the glow without such a change.
 */
using Game.Services.Texts;
using Game.Ui;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Events.PartMissions;

/// <summary>A stop on a hero's road.</summary>
public sealed class EventPartMissionHeroGrownTap : ContentViewBase
{
    [Bind] private Button _btnTap;
    [Bind] private Image _imgTap;
    [Bind] private GameObject _imgComplete;
    [Bind] private Text _txtTap;
    [Bind] private GameObject _animOpen;

    public enum TapState
    {
        /// <summary>The player is there.</summary>
        Open,
        Locked,

        /// <summary>It lies behind the player.</summary>
        Closed,
    }

    public TapState? State { get; private set; }

    /// <summary>Shows where it stands. One that has just opened glows.</summary>
    public void Show(PartMissionPart part, TapState state, Action click)
    {
        // Must be read before State is overwritten. State is null before the first Show, so a stop
        // that is open from the start does not glow.
        bool hasOpened = State == TapState.Locked && state == TapState.Open;
        State = state;
        _btnTap.SetClick(click);
        // The state's name is part of the sprite's name, so renaming a TapState member changes
        // which picture is asked for.
        _imgTap.Sprite = AtlasService.GetEvent($"{part.Whole.TabResourceName}_{state.LowerName()}");
        _imgComplete.SetActive(state == TapState.Closed);
        _txtTap.Value = LocalText.GetString(part.Whole.StrTab);
        _animOpen.SetActive(false);
        if (hasOpened) DoUnlockAnim();
    }

    public void DoUnlockAnim()
    {
        _animOpen.SetActive(false);
        _animOpen.SetActive(true);
    }
}
