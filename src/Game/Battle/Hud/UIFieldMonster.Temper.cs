using QvEngine.Animation.Skeletons;

namespace Game.Battle.Hud;

/// <content>Bosses fall out of the sky, lose their temper with half of their health, and make the ground tremble.</content>
public partial class UIFieldMonster
{
    private const float RageAt = 0.5f;
    private const float QuakeWidth = 14;
    private const float QuakeSeconds = 0.4f;
    private const float RoarWidth = 6;
    private const float RoarSeconds = 0.5f;

    private bool _isFurious;

    protected override string Rest => _isFurious && Figure.HasAnimation("idle_rage") ? "idle_rage" : base.Rest;

    public override void AddHp(long addedHp, long curHp, long maxHp, long addedSp, long curSp, long maxSp)
    {
        base.AddHp(addedHp, curHp, maxHp, addedSp, curSp, maxSp);
        if (_isFurious || curHp <= 0 || curHp > maxHp * RageAt || !Figure.HasAnimation("rage")) return;
        _isFurious = true;
        Figure.Play("rage", false);
        Figure.Queue(Rest);
    }

    protected override void OnCreated() => Figure.Happened += OnHappened;

    /// <summary>A boss comes in his own way.</summary>
    private void Enter()
    {
        if (!Figure.HasAnimation("enter")) return;
        Figure.Play("enter", false);
        Figure.Queue(Rest);
    }

    private void OnHappened(TrackEntry entry, SkeletonEvent happening)
    {
        if (happening.Name == "land") Canvases.Shake(QuakeWidth, QuakeSeconds);
        else if (happening.Name == "roar") Canvases.Shake(RoarWidth, RoarSeconds);
    }
}
