using System.Collections;
using Game.Battle.Flow;
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvValues;

namespace Game.Battle.Units;

/// <summary>The boss of an advent raid. With another shape come another board, another music and the next part of its story.</summary>
public sealed class AdventRaidBoss(IBattle battle, int index, long uId, AdventBossAwayData data, Rect volume)
    : RaidBoss(battle, index, uId, data, volume, data.CurrentHp, data.MaxHp)
{
    public int ListId { get; } = data.ListId;

    public override bool IsMaxLv => Bosses.IsLastStep(ListId, MetaId, Level);

    /// <summary>The level over all shapes.</summary>
    public int Step => Bosses.GetRaidLv(ListId, MetaId, Level);

    /// <summary>The shape that it has now.</summary>
    public AdventBossData Row => Bosses.Get(ListId, MetaId);

    private AdventBossRepository Bosses => Battle.Tables.AdventBossRepository;

    public override IEnumerator TryPhaseUp()
    {
        if (!CanRevive) yield break;
        int mobId = Bosses.GetNextMonsterId(ListId, MetaId, Level);
        var next = Bosses.Get(ListId, mobId);

        // Each in a routine of its own: a lost picture must not keep the boss from rising.
        yield return Battle.Runner.StartRoutine(Battle.Show.IntroduceBoss(next));
        if (!string.IsNullOrEmpty(next.IntroFx) && next.MapAssets is { } map) Battle.SetMapAsset(map);
        yield return Battle.Runner.StartRoutine(PhaseUp(mobId));
        yield return Battle.Runner.StartRoutine(Battle.Show.TellBossStory(next));
    }
}
