using System.Globalization;
using QvEngine;
using QvEngine.Animation.Tweens;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace Game.Battle.Hud;

/// <summary>What there is to know about an enemy. It lies below the feet, so that it covers no face.</summary>
public sealed class UIFieldUnitStatusBar : Component
{
    private static readonly Color In2Turns = Color.Parse("#FFF600");

    [Bind] private UIAdvGauge _advGauge;
    [Bind] private LayeredSlider _mpSlider;
    [Bind] private UIStatusEffectIcon _statusEffectIconOrg;
    [Bind] private GameObject _statusEffectLayout;
    [Bind] private Transform _stackPos;
    [Bind] private Text _leftTurn;

    /// <summary>Beats behind the number when the enemy attacks next.</summary>
    [Bind] private GameObject _trFxOn1Turn;
    [Bind] private CanvasGroup _canvasGroup;
    [Bind] private Image _imgSymbol;
    [Bind] private Transform _bar;
    [Bind] private GameObject _fxSkillOn;
    [Bind] private UIInvokeEffect _invokeEffect;

    private readonly List<Graphic> _imgsSkillBar = [];
    private bool _hasMana;

    public UIAdvGauge Health => _advGauge;

    public Transform StackPos => _stackPos;

    public UIInvokeEffect Notices => _invokeEffect;

    /// <param name="width">The length of the bar.</param>
    public void Initialize(long curHp, long maxHp, bool hasMana, int turn, float width)
    {
        _bar.SizeDelta = _bar.SizeDelta with { X = width };
        _hasMana = hasMana;
        _advGauge.Init(curHp, maxHp);
        _mpSlider.GameObject.SetActive(hasMana);
        InitMp(0);
        SetLeftTurn(turn);
    }

    public void SetLeftTurn(int turn)
    {
        _leftTurn.Value = turn.ToString(CultureInfo.InvariantCulture);
        _trFxOn1Turn.SetActive(turn == 1);
        if (turn > 0) _leftTurn.Color = turn == 2 ? In2Turns : Color.White;
    }

    /// <param name="symbol">The sign of the unit's colour, for players who asked for signs.</param>
    public void SetSymbol(Sprite? symbol)
    {
        _imgSymbol.GameObject.SetActive(symbol is not null);
        _imgSymbol.Sprite = symbol;
    }

    public void InitMp(float pct)
    {
        _mpSlider.Init(pct);
        PossibleUseSkill(pct >= 1);
    }

    public void SetMp(float pct)
    {
        _mpSlider.SetValue(Math.Clamp(pct, 0, 1));
        PossibleUseSkill(pct > 0.99f);
    }

    public void AddMp(float pct) => _mpSlider.AddValue(pct);

    public void PossibleUseSkill(bool on) => _fxSkillOn.SetActive(on && _hasMana);

    public void GrayScaleManaGauge(bool on)
    {
        foreach (var image in _imgsSkillBar) image.Effect = on ? GreyEffect.Full : null;
    }

    public UIStatusEffectIcon AddStatusEffect()
    {
        var icon = _statusEffectIconOrg.Copy(_statusEffectLayout);
        icon.GameObject.SetActive(true);
        return icon;
    }

    public void FadeAlpha(float alpha, float duration)
    {
        Tween.KillAll(_canvasGroup);
        if (duration <= 0) _canvasGroup.Alpha = alpha;
        else _canvasGroup.FadeTo(alpha, duration);
    }

    /// <summary>Nothing is left to know.</summary>
    public void Clear()
    {
        _advGauge.Clear();
        FadeAlpha(0, 0);
        GrayScaleManaGauge(false);
        PossibleUseSkill(false);
    }

    protected override void OnCreated() => _mpSlider.GameObject.GetAllInChildren(_imgsSkillBar);
}
