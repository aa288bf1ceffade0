using System.Collections;
using Game.Battle.Flow;

namespace Game.Battle.Units;

/// <summary>Whoever takes part in a battle without being a unit. By itself it does nothing at any step, and costs the battle no time.</summary>
public abstract class Influencer : IStateObjectEnumerator
{
    /// <summary>The battle is left: nothing of it may reach the influencer any more.</summary>
    public virtual void Clear() { }

    public void SetState(eBattleState state) { }

    public virtual IEnumerator StartBattle() => Nothing();

    public virtual IEnumerator StartWave() => Nothing();

    public virtual IEnumerator StartTurn() => Nothing();

    public virtual IEnumerator CardTeamPhaseStart() => Nothing();

    public virtual IEnumerator Matching() => Nothing();

    public IEnumerator CardTeamPhaseEnd() => Nothing();

    public IEnumerator FieldTeamPhaseStart() => Nothing();

    public IEnumerator FieldTeamPhaseEnd() => Nothing();

    public virtual IEnumerator EndTurn() => Nothing();

    public virtual IEnumerator EndWave() => Nothing();

    public virtual IEnumerator EndBattle() => Nothing();

    private static IEnumerator Nothing()
    {
        yield break;
    }
}
