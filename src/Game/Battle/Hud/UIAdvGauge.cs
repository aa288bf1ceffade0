using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>A unit's health with its shield on top. Blows that land one after another take their parts one after another.</summary>
public sealed class UIAdvGauge : Component
{
    private const float MoveSeconds = 0.3f;

    [Bind] private UILayeredSlider _hpGauge;
    [Bind] private UILayeredSlider _bpGauge;

    private Damping _hpMove;
    private Damping _spMove;
    private float _hp = 1;
    private float _hpGoal = 1;
    private float _sp;
    private float _spGoal;

    public void Init(long curHp, long maxHp)
    {
        _hp = _hpGoal = Share(curHp, maxHp);
        _sp = _spGoal = 0;
        _hpGauge.ForceTo(_hp);
        ShowShield();
        _hpGauge.SetText(curHp, maxHp);
    }

    /// <param name="addedHp">What this one blow or cure did: others may be on their way, and count already in <paramref name="curHp"/>.</param>
    public void AddValue(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp)
    {
        if (curSp < 1)
        {
            _hpGoal = Math.Clamp(_hpGoal + Share(addedHp, maxHp), 0, 1);
            _spGoal = 0;
        }
        else
        {
            // Below a shield the health moves rarely. Then it is right at once, or the shield would seem to give way.
            if (addedHp != 0) _hpGauge.ForceTo(_hp = _hpGoal = Share(curHp, maxHp));
            _spGoal = Share(curSp, maxSp);
            if (addedHp != 0) _sp = _spGoal;
        }

        _hpGauge.SetText(curHp, maxHp);
        if (addedSp != 0) _bpGauge.SetText(curSp, maxSp);
    }

    /// <summary>Moves both to what is true now.</summary>
    public void SetValue(long curHp, long maxHp, long curSp, long maxSp)
    {
        MoveToHp(curHp, maxHp);
        MoveToSp(curSp, maxSp);
    }

    /// <summary>Back to life: there is no shield any more.</summary>
    public void MoveToHp(long curHp, long maxHp)
    {
        _hpGoal = Share(curHp, maxHp);
        _spGoal = 0;
        _hpGauge.SetText(curHp, maxHp);
    }

    public void SetSp(float curHpPct, long curSp, long maxSp)
    {
        _hpGoal = curHpPct;
        _sp = _spGoal = Share(curSp, maxSp);
        ShowShield();
        _bpGauge.SetText(curSp, maxSp);
    }

    public void MoveToSp(long curSp, long maxSp)
    {
        _spGoal = Share(curSp, maxSp);
        _bpGauge.SetText(curSp, maxSp);
    }

    public void RemoveSp() => _spGoal = 0;

    public void ForceEnd() => (_hp, _sp) = (_hpGoal, _spGoal);

    public void Clear() => _hp = _hpGoal = _sp = _spGoal = 0;

    protected override void OnFrame()
    {
        _hp = _hpMove.Step(_hp, _hpGoal, MoveSeconds, Time.Delta);
        _hpGauge.Value = _hp;
        if (_sp == 0 && _spGoal == 0 && !_bpGauge.GameObject.ActiveSelf) return;
        _sp = _spMove.Step(_sp, _spGoal, MoveSeconds, Time.Delta);
        ShowShield();
    }

    private static float Share(long part, long whole) => whole > 0 ? Math.Clamp((float)part / whole, -1, 1) : 0;

    private void ShowShield()
    {
        _bpGauge.GameObject.SetActive(_sp > 0);
        _bpGauge.Value = _sp;
    }
}
