using System.Diagnostics.CodeAnalysis;
using QvApiModels.ErrorCodes;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;

namespace LocalServer.Battles;

/// <summary>
/// A battle cannot be played again from its log, because skills place blocks by chance of their own. So a log is believed unless no battle
/// could have written it.
/// </summary>
internal static class BattleLog
{
    private const int MostSteps = 5000;
    private const int MostBlocksInTurn = 20 * QV3MBlockDefines.MaxBlockCount;

    /// <summary>Matches that burst only what has no colour.</summary>
    private const int CombosWithoutBlocks = 10;

    /// <summary>Refuses the log of a win that cannot be true. The totals may all be 0: most modes send only the steps.</summary>
    /// <param name="foesHealth">The least that had to be beaten.</param>
    public static void CheckWin([NotNull] InGameVerificationLog? log, BattleTicket ticket, long foesHealth, long now)
    {
        Demand(log is { Steps.Count: <= MostSteps } && log.Steps.TrueForAll(IsPossible), "Its steps are no moves.");
        int turns = TroopLimits.TurnsWithin(log.PlayTurn, ticket.BegunAt, now);
        Demand(log is { BlockDestroyCount: >= 0, MaxCombo: >= 0, HealAmount: >= 0, DeathCount: >= 0 }, "A total is negative.");
        Demand(log.BlockDestroyCount <= (turns + 1) * MostBlocksInTurn && log.MaxCombo <= TroopLimits.LongestCombo, "No board gives that much.");
        Demand(log.MaxCombo <= log.BlockDestroyCount + CombosWithoutBlocks, "Its combo has no blocks.");
        Demand(log.HealAmount <= TroopLimits.MostHeal(ticket.Power, turns), "No troop loses that much to heal.");
        Demand(foesHealth <= TroopLimits.MostDamage(ticket.Power, turns, foesHealth), "No such troop wins that fast.");
    }

    /// <summary>The same for a mode that sends no log: then only the time can tell.</summary>
    public static bool HadTimeToWin(BattleTicket ticket, long foesHealth, long now)
    {
        int turns = TroopLimits.TurnsWithin(MostSteps, ticket.BegunAt, now);
        return turns > 0 && foesHealth <= TroopLimits.MostDamage(ticket.Power, turns, foesHealth);
    }

    private static bool IsPossible(InGameStep? step) => step?.CommandType switch
    {
        InputCommandType.SwapBlock => step.Value1 != step.Value2,
        InputCommandType.SelectBlock or InputCommandType.UseHelper => true,
        _ => false,
    };

    private static void Demand([DoesNotReturnIf(false)] bool right, string fault) =>
        Refusal.Unless(right, QvErrorCode.ECC_INVALID_STAGE_PROCESS, $"The battle's log is impossible. {fault}");
}
