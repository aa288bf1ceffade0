using System.Numerics;
using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Views.Gimmicks;

/// <summary>A gatling: its shots fly as far as its row is from the field, and raise dust where they land.</summary>
public sealed class GatlingBlockSpineAnimation : GimmickBlockSpineAnimation
{
    [Bind] private GameObject[] _gatlingEffects;
    [Bind] private Transform _muzzleFire;
    [Bind] private Spine_EventHandler _eventHandler;

    /// <summary>The length of the stream of shots in its layout.</summary>
    [Bind] private float _muzzleFireLength;

    private int _gatlingHitCount;

    /// <summary>How high on the screen shots land. Whoever puts a field above the board sets it.</summary>
    public static float ImpactHeight { get; set; } = Screen.Height / 5;

    protected override void OnShown()
    {
        base.OnShown();
        _eventHandler.ActionToInvoke += OnHit_GattlingEffect;
    }

    protected override void OnHidden() => _eventHandler.ActionToInvoke -= OnHit_GattlingEffect;

    public override void PlayAnimation(string clipName, float speedFactor = 1)
    {
        if (clipName == QvBlockPropertyData.GetStateClipName(QvUIBlockAnimationState.GattlingShoot))
        {
            float way = Transform.ToLocal(Impact()).Y - _muzzleFire.LocalPosition.Y;
            _muzzleFire.Scale = new Vector2(1, MathF.Max(0, way) / _muzzleFireLength);
            Replay(_muzzleFire.GameObject);
        }

        base.PlayAnimation(clipName, speedFactor);
    }

    private static void Replay(GameObject effect)
    {
        effect.SetActive(false);
        effect.SetActive(true);
    }

    private Vector2 Impact() => new(Transform.Position.X, ImpactHeight);

    private void OnHit_GattlingEffect()
    {
        var effect = _gatlingEffects[_gatlingHitCount];
        effect.Transform.Position = Impact() + (Chance.InCircle() * 18);
        Replay(effect);
        _gatlingHitCount = (_gatlingHitCount + 1) % _gatlingEffects.Length;
    }
}
