/*
 * Runs the counter shared by the popups that use up items. A derived Open calls StartCount with
 * the limits, and the buttons then go through Choose, which clamps the number, updates the buttons
 * and calls UpdateCountText. Derived classes extend UpdateCountText to refresh their previews, and
 * must call the base OnStarted to get the buttons wired.
 */
using Game.Services.Texts;
using Game.Ui;
using Game.Ui.Popups;
using QvEngine.Drawing;
using QvEngine.Input;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Bag;

/// <summary>A popup in which the player chooses how many of a stack to use up.</summary>
public abstract class ItemUsePopup<TContent> : Popup<TContent> where TContent : class, IContent
{
    private const int Least = 1;

    [Bind] private Button _btnMinus;
    [Bind] private Button _btnPlus;
    [Bind] private Button _btnMinus10;
    [Bind] private Button _btnPlus10;
    [Bind] private Button _btnMinMax;
    [Bind] private Text _txtCount;

    private int _most;
    private int _bigStep;

    /// <summary>How many are chosen.</summary>
    protected int CurrentValue { get; private set; }

    /// <summary>Begins anew with a stack.</summary>
    protected void StartCount(int first, int most, int bigStep)
    {
        (_most, _bigStep) = (Math.Max(most, Least), Math.Max(bigStep, Least));
        _btnMinus10.Text = $"-{UIUtils.ToMonetary(_bigStep)}";
        _btnPlus10.Text = $"+{UIUtils.ToMonetary(_bigStep)}";
        // The limits are set first because Choose clamps to them. Both are at least 1, so the
        // range is never empty.
        Choose(first);
    }

    /// <summary>Another number was chosen.</summary>
    protected virtual void UpdateCountText() => _txtCount.Value = $"{UIUtils.ToMonetary(CurrentValue)}/{UIUtils.ToMonetary(_most)}";

    protected override void OnStarted()
    {
        _btnMinus.Clicked += () => Choose((long)CurrentValue - 1);
        _btnPlus.Clicked += () => Choose((long)CurrentValue + 1);
        _btnMinus10.Clicked += () => Choose((long)CurrentValue - _bigStep);
        // Adding in long avoids an int overflow near the top, before the clamp.
        _btnPlus10.Clicked += () => Choose((long)CurrentValue + _bigStep);
        _btnMinMax.Clicked += () =>
        {
            // The key now says the opposite.
            TouchDispatcher.IgnoreRepeat();
            // At 34 of 35 this goes to 35, and at 35 back to 1.
            Choose(CurrentValue < _most ? _most : Least);
        };
    }

    private void Choose(long count)
    {
        // With a limit of 35, 30 + 10 ends at 35 and 5 - 10 ends at 1.
        CurrentValue = (int)Math.Clamp(count, Least, _most);
        _btnMinus.LooksEnabled = _btnMinus10.LooksEnabled = CurrentValue > Least;
        _btnPlus.LooksEnabled = _btnPlus10.LooksEnabled = CurrentValue < _most;
        // Of a single piece there is nothing to choose.
        _btnMinMax.LooksEnabled = _most > Least;
        _btnMinMax.Text = LocalText.GetString(CurrentValue < _most || _most == Least ? "Inventory_Btn_Max" : "Inventory_Btn_Min");
        // Runs last, so overrides read the clamped CurrentValue.
        UpdateCountText();
    }
}
