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
    private const int LongestCombo = 200;

    /// <summary>Matches that burst only what has no colour.</summary>
    private const int CombosWithoutBlocks = 10;

    /// <summary>Refuses the log of a win that cannot be true. The totals may all be 0: most modes send only the steps.</summary>
    /// <param name="foesHealth">The least that had to be beaten.</param>
    public static void CheckWin([NotNull] InGameVerificationLog? log, BattleTicket ticket, long foesHealth)
    {
        Demand(log is { Steps.Count: <= MostSteps } && log.Steps.TrueForAll(IsPossible), "Its steps are no moves.");
        Demand(log.PlayTurn > 0 || ticket.HelperId != 0, "Without a helper, nobody wins without a move.");
        Demand(log is { BlockDestroyCount: >= 0, MaxCombo: >= 0, HealAmount: >= 0, DeathCount: >= 0 }, "A total is negative.");
        Demand(log.BlockDestroyCount <= (log.PlayTurn + 1) * MostBlocksInTurn && log.MaxCombo <= LongestCombo, "No board gives that much.");
        Demand(log.MaxCombo <= log.BlockDestroyCount + CombosWithoutBlocks, "Its combo has no blocks.");
        Demand(log.HealAmount <= TroopLimits.MostHeal(ticket.Power, log.PlayTurn), "No troop loses that much to heal.");
        Demand(foesHealth <= TroopLimits.MostDamage(ticket.Power, log.PlayTurn, foesHealth), "No such troop wins that fast.");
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
