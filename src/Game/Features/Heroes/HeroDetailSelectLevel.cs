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
        _maxLevel = Detail.GetLevelUpMaxCount();
        Choose(Detail.HeroLevel + 1);
    }

    public override void Hide()
    {
        GameObject.SetActive(false);
        Detail.SelectLevel = Detail.HeroLevel + 1;
    }

    protected override void OnStarted()
    {
        _btnClose.Clicked += () => Closed?.Invoke();
        _btnMinus.Clicked += () => Choose(Detail.SelectLevel - 1);
        _btnPlus.Clicked += () => Choose(Detail.SelectLevel + 1);
        _btnMax.Clicked += () => Choose(_maxLevel);
    }

    private void Choose(int level)
    {
        int lowest = Detail.HeroLevel + 1;
        Detail.SelectLevel = Math.Clamp(level, lowest, Math.Max(lowest, _maxLevel));
        _txtLevel.Value = UIUtils.ToLevelString(Detail.SelectLevel);
        _btnMinus.LooksEnabled = Detail.SelectLevel > lowest;
        _btnPlus.LooksEnabled = _btnMax.LooksEnabled = Detail.SelectLevel < _maxLevel;
        Changed?.Invoke();
    }
}
