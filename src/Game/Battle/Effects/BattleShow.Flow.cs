using System.Collections;
using System.Numerics;
using Game.Battle.Skills;
using Game.Battle.Units;
using Game.Services;

namespace Game.Battle.Effects;

/// <content>The course of a battle, and what blocks do in it.</content>
public partial class BattleShow
{
    /// <summary>Where a cell of the board is on the screen.</summary>
    public virtual Vector2 GetCellPos(int x, int y) => default;

    /// <summary>The pictures of the field.</summary>
    /// <param name="near">All there is where the troop stays in its place.</param>
    /// <param name="far">Null for such a place.</param>
    public virtual void SetField(string? near, string? far) { }

    /// <summary>Plays the music of a wave, over and over.</summary>
    public virtual void PlayMusic(string? bgm) { }

    /// <summary>The line above the field: the name of the stage and its wave, or the level of a boss.</summary>
    /// <param name="format">The id of a text with places for the values. Empty changes nothing.</param>
    public virtual void ShowStageInfo(string format, params int[] values) { }

    /// <summary>There is a board, maybe of another width than the one before.</summary>
    public virtual void MarkColumns() { }

    /// <summary>The banner. The enemies come when it ends.</summary>
    public virtual IEnumerator AnnounceWave(WaveNotice wave)
    {
        yield break;
    }

    /// <summary>The heroes walk on to the next wave.</summary>
    public virtual IEnumerator WalkOn()
    {
        yield break;
    }

    /// <summary>The enemies of a wave enter.</summary>
    public virtual IEnumerator Spawn(IReadOnlyList<UnitBase> enemies)
    {
        yield break;
    }

    /// <summary>The boss of the stage has his moment.</summary>
    public virtual IEnumerator FocusBoss(UnitBase boss)
    {
        yield break;
    }

    /// <summary>The enemy whom the player has marked, or nobody.</summary>
    public virtual void MarkTarget(UnitBase? enemy) { }

    /// <summary>Whether the player may move blocks.</summary>
    public virtual void OpenBoard(bool isOpen) { }

    public virtual void SetTouch(BattleTouch touch) { }

    /// <summary>A short message.</summary>
    public virtual void Notify(string textKey) { }

    /// <summary>A block strikes: what flies from it, and its hits when it arrives.</summary>
    public virtual IEnumerator BlockAttack(QFBlockDestroyProcess block, IReadOnlyList<BlockHitInfo> hits) => ShowHits(hits);

    /// <summary>A whole row or column strikes.</summary>
    /// <param name="seconds">When it does, from now.</param>
    public virtual IEnumerator StripeAttack(BlockAttack stripe, int y, float seconds, IReadOnlyList<BlockHitInfo> hits) => ShowHits(hits);

    /// <summary>The battle is over, or its scene is left: popups, music and touches end.</summary>
    public virtual void Release() { }

    /// <summary>Lets the views of all who were hit follow, and then whatever their hits have led to.</summary>
    protected IEnumerator ShowHits(IReadOnlyList<HitInfo> hits)
    {
        if (hits.Count == 0) yield break;
        var group = new EnumeratorThread(hits[0].Target.Battle.Runner);
        foreach (var hit in hits) group.Run(hit.UIHit());
        yield return group.Wait();
        foreach (var hit in hits) group.Run(AnotherHit(hit));
        yield return group.Wait();
    }
}
