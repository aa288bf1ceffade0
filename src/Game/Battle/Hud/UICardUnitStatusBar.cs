using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>The bars over a hero's card, and the hero's status effects beside the face.</summary>
public sealed class UICardUnitStatusBar : Component
{
    [Bind] private UIAdvGauge _advGauge;
    [Bind] private LayeredSlider _mpSlider;
    [Bind] private UIStatusEffectIcon _statusEffectIconOrg;
    [Bind] private GameObject _statusEffectLayout;
    [Bind] private Transform _toLift;

    private readonly List<Graphic> _hpImages = [];
    private readonly List<Graphic> _mpImages = [];

    public UIAdvGauge Health => _advGauge;

    public LayeredSlider Mana => _mpSlider;

    public void Initialize(long curHp, long maxHp, bool hasMana)
    {
        _advGauge.Init(curHp, maxHp);
        _mpSlider.Init(0);
        _mpSlider.GameObject.SetActive(hasMana);
    }

    public UIStatusEffectIcon CreateStatusEfect()
    {
        var icon = _statusEffectIconOrg.Copy(_statusEffectLayout);
        icon.GameObject.SetActive(true);
        return icon;
    }

    public void SetGrayHpGauge(bool on) => SetGray(_hpImages, on);

    public void SetGrayMpGauge(bool on) => SetGray(_mpImages, on);

    /// <summary>The bars go along when the card rises.</summary>
    public void Lift(float height, float seconds) => _toLift.MoveYTo(height, seconds);

    protected override void OnCreated()
    {
        _advGauge.GameObject.GetAllInChildren(_hpImages);
        _mpSlider.GameObject.GetAllInChildren(_mpImages);
    }

    private static void SetGray(List<Graphic> images, bool on)
    {
        foreach (var image in images) image.Effect = on ? GreyEffect.Full : null;
    }
}
