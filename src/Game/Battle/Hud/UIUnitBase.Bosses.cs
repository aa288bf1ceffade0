using System.Collections;
using System.Numerics;
using Game.Battle.Skills;

namespace Game.Battle.Hud;

/// <content>What only the views of raid bosses show.</content>
public partial class UIUnitBase
{
    /// <summary>Where blocks of a column arrive.</summary>
    public virtual Vector2 GetBlockHitPos(BlockCategory category, int x) => InBoundPos;

    /// <summary>The weak point has moved here.</summary>
    public virtual void EnableWeak(int x, int y) { }

    /// <summary>The weak point will move after this turn.</summary>
    public virtual void LastTurnWeak() { }

    /// <summary>Shows or hides the column of the weak point.</summary>
    public virtual void EnableWeakLane(bool active, bool lastTurn) { }

    public virtual void WeakHit() { }

    public virtual void Paralyzed(bool enable) { }

    /// <summary>The boss leaves at the end of the battle.</summary>
    public virtual IEnumerator PlayLeave()
    {
        yield break;
    }
}
