using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvCore.Puzzle.QVMessagePack;

namespace Tests.Shared.Play;

/// <summary>Plays the guild's daily puzzle without a screen.</summary>
internal static class GuildDay
{
    /// <summary>The moves of somebody who merges special blocks whenever two of them touch.</summary>
    public static List<InGameStep> Record(uint seed, int turns)
    {
        var steps = new List<InGameStep>();
        var puzzle = new QvVeriifyPuzzleSystem();
        puzzle.SettingIngame(GuildAttendanceRules.CreateBoard(), seed);
        using var driver = new PuzzleTurnDriver(puzzle);
        puzzle.MessageDelivery.RegistReceiver<QVMsgExecutedUserCommandData>(command => steps.Add(
            new InGameStep { CommandType = (InputCommandType)command.CommandType, Value1 = command.Value1, Value2 = command.Value2, Value3 = command.Value3 }));
        driver.StartTurn();
        while (steps.Count < turns)
        {
            puzzle.UpdateAtOnce();
            if (puzzle.IsWaitingForInput) TryAll(puzzle, steps);
        }

        puzzle.Release();
        return steps;
    }

    /// <summary>The board's own choice of a move would draw on its dice, and a replay makes none.</summary>
    private static void TryAll(QVPuzzleSystem puzzle, List<InGameStep> steps)
    {
        int before = steps.Count;
        var blocks = puzzle.Board.BlockList.ToArray().Select(static block => (Id: block.GetID(), Merges: QV3MBlockUtil.IsMergeableType(block.GetBlockTypeExt()))).ToArray();
        var pairs = blocks.SelectMany(_ => blocks, static (one, other) => (one, other)).OrderByDescending(static pair => pair.one.Merges && pair.other.Merges);
        foreach (var (one, other) in pairs)
        {
            puzzle.Repeat(new InGameStep { CommandType = InputCommandType.SwapBlock, Value1 = one.Id, Value2 = other.Id });
            puzzle.MessageDelivery.SendImmediateOnAllList();
            if (steps.Count > before) return;
        }
    }
}
