using LocalServer.People;
using QvApiModels.Guild.War;

namespace LocalServer.Guild.Wars;

/// <content>The attacks of made-up mates and foes. Their times follow from seeds; their targets from the field as it is at that time.</content>
internal sealed partial class GuildWar
{
    private const double ChanceOfAttack = 0.8;
    private const long MadeUpBattleTime = 4 * Calendar.Minute;

    /// <summary>Heroes attack only once, so each further deck is this much weaker than the first.</summary>
    private const double LossPerDeck = 0.12;

    private void PlayMadeUpAttacks()
    {
        foreach ((long at, WarFighter attacker, WarMatch.Side foes) in Planned().Where(plan => plan.At > match.PlayedUntil && plan.At <= call.NowMs).ToList())
        {
            match.PlayedUntil = at;
            PassTime(at);
            Attack(attacker, foes, at);
        }
    }

    private IEnumerable<(long At, WarFighter Attacker, WarMatch.Side Foes)> Planned() =>
        PlansOf(match.Home, match.Away).Concat(PlansOf(match.Away, match.Home)).OrderBy(plan => plan.At);

    private IEnumerable<(long At, WarFighter Attacker, WarMatch.Side Foes)> PlansOf(WarMatch.Side side, WarMatch.Side foes)
    {
        foreach (WarFighter fighter in side.Fighters.Where(fighter => Crowd.Has(fighter.UserId)))
        {
            var dice = new SeededDice("war attacks", guild.Id, match.Season, fighter.UserId);
            for (int attack = 0; attack < Rules.AllAttacks; attack++)
            {
                long earliest = attack < Rules.DayAttacks ? Schedule.Start : Schedule.Night;
                long at = earliest + dice.Below(Schedule.LastEntry - earliest);
                if (dice.Happens(ChanceOfAttack)) yield return (at, fighter, foes);
            }
        }
    }

    /// <summary>
    /// Picks the defence whose remaining strength is nearest to the attacker's own, and wounds its heroes one after the other. Somebody who joined
    /// only later was not there yet.
    /// </summary>
    private void Attack(WarFighter attacker, WarMatch.Side foes, long at)
    {
        var dice = new SeededDice("war attack", guild.Id, attacker.UserId, at);
        double force = attacker.Power * (1 - (LossPerDeck * AttacksOf(attacker)));
        WarFighter? defender = foes.Fighters.Where(foe => StateOf(foe) == MemberState.None && !(guild.FindMember(foe.UserId)?.JoinedAt > at))
            .MinBy(foe => Math.Abs(Math.Log(foe.Power * ShareLeft(foe) / force)) + dice.Between(0, 0.8));
        if (defender == null) return;

        Begin(attacker, defender, (int)force, at + MadeUpBattleTime);
        long damage = (long)(defender.MaxHealth.Sum() * force / defender.Power * dice.Between(0.45, 1.5));
        foreach (int hero in dice.Shuffled(Enumerable.Range(0, defender.Health.Length)))
        {
            long wound = Math.Min(damage, defender.Health[hero]);
            defender.Health[hero] -= wound;
            damage -= wound;
        }
    }

    private static double ShareLeft(WarFighter fighter) => (double)fighter.Health.Sum() / fighter.MaxHealth.Sum();
}
