using System.Collections;
using QvEngine.Animation.Skeletons;

namespace Game.Battle.Hud;

/// <summary>A boss falls out of the sky, loses his temper with half of his health, and makes the ground tremble. He goes louder than the others, too.</summary>
public sealed class UIFieldMonsterBoss : UIFieldMonster
{
    private const float RageAt = 0.5f;
    private const float QuakeWidth = 14;
    private const float QuakeSeconds = 0.4f;
    private const float RoarWidth = 6;
    private const float RoarSeconds = 0.5f;

    private bool _isFurious;

    /// <summary>A spell may have given him another shape, which knows no anger.</summary>
    protected override string Rest => _isFurious && Figure.HasAnimation("idle_rage") ? "idle_rage" : base.Rest;

    protected override string UsualSummonFx => "fx_summon_boss";

    protected override string DeathSound => "Ingame_Death_Mob_Boss";

    public override IEnumerator Spawn()
    {
        if (Figure.HasAnimation("enter")) Figure.Play("enter", false);
        Figure.Queue(Rest);
        return base.Spawn();
    }

    public override void AddHp(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp)
    {
        base.AddHp(addedHp, curHp, maxHp, addedSp, curSp, maxSp);
        if (_isFurious || curHp <= 0 || curHp > maxHp * RageAt || !Figure.HasAnimation("rage")) return;
        _isFurious = true;
        Figure.Play("rage", false);
        Figure.Queue(Rest);
    }

    protected override void OnCreated() => Figure.Happened += OnHappened;

    private void OnHappened(TrackEntry entry, SkeletonEvent happening)
    {
        if (happening.Name == "land") Canvases.Shake(QuakeWidth, QuakeSeconds);
        else if (happening.Name == "roar") Canvases.Shake(RoarWidth, RoarSeconds);
    }
}
