/*
 * Lets the player pick a target hero level between the next one and the highest that
 * GetLevelUpMaxCount gives. Show reads that bound once and starts at the next level. The buttons
 * and Show go through Choose, which clamps the level, stores it in the content's SelectLevel,
 * redraws and then raises Changed. Hide puts SelectLevel back to the next level without raising
 * Changed.
 */
using Game.Ui;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Features.Heroes;

/// <summary>Chooses to which level the hero shall rise at once, as far as the player can pay. Its keys repeat while they are held.</summary>
public sealed class HeroDetailSelectLevel : HeroDetailObjectBase
{
    [Bind] private Text _txtLevel;
    [Bind] private Button _btnClose;
    [Bind] private Button _btnMinus;
    [Bind] private Button _btnPlus;
    [Bind] private Button _btnMax;

    private int _maxLevel;

    /// <summary>Another level was chosen.</summary>
    [NotInLayout]
    public Action? Changed { get; set; }

    public override void Show()
    {
        base.Show();
        _maxLevel = _content.GetLevelUpMaxCount();
        Choose(_content.HeroLevel + 1);
    }

    public override void Hide()
    {
        GameObject.SetActive(false);
        _content.SelectLevel = _content.HeroLevel + 1;
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += () => Closed?.Invoke();
        _btnMinus.Clicked += () => Choose(_content.SelectLevel - 1);
        _btnPlus.Clicked += () => Choose(_content.SelectLevel + 1);
        _btnMax.Clicked += () => Choose(_maxLevel);
    }

    private void Choose(int level)
    {
        int lowest = _content.HeroLevel + 1;
        // At hero level 10 with _maxLevel 10, lowest is 11; the inner Max lifts the upper bound to
        // 11 as well, since Math.Clamp throws when its minimum exceeds its maximum.
        _content.SelectLevel = Math.Clamp(level, lowest, Math.Max(lowest, _maxLevel));
        _txtLevel.Value = UIUtils.ToLevelString(_content.SelectLevel);
        _btnMinus.LooksEnabled = _content.SelectLevel > lowest;
        _btnPlus.LooksEnabled = _btnMax.LooksEnabled = _content.SelectLevel < _maxLevel;
        Changed?.Invoke();
    }
}
