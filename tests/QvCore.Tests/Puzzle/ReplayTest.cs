using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.Puzzle;

public sealed class ReplayTest
{
    private const int Chances = 12;

    [Fact]
    public void A_recorded_game_gives_its_score_again_and_a_changed_one_is_caught()
    {
        for (uint seed = 1; seed <= 20; seed++)
        {
            List<InGameStep> steps = Record(seed, out int destroyed);
            Result simulated = new GuildAttendanceSimulator().SimulateAndGetResult(seed, Chances, steps);
            Assert.Equal((ErrorCode.None, true, destroyed), (simulated.ErrorCode, simulated.IsDone, simulated.DestroyBlocks));
            Assert.Equal(simulated, new GuildAttendanceVerifier().VerifyAndGetResult(seed, Chances, steps, destroyed));

            (steps[3].Value1, steps[4].Value1) = (steps[4].Value1, steps[3].Value1 + 1);
            Assert.True(new GuildAttendanceVerifier().VerifyAndGetResult(seed, Chances, steps, destroyed).HasError, $"seed {seed}");
        }
    }

    private static List<InGameStep> Record(uint seed, out int destroyed)
    {
        var steps = new List<InGameStep>();
        var puzzle = new PuzzlePlayer
        {
            Received = packet =>
            {
                if (packet is not QVMsgExecutedUserCommandData command) return;
                steps.Add(new InGameStep { CommandType = (InputCommandType)command.CommandType, Value1 = command.Value1, Value2 = command.Value2 });
            },
        };
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
        settings.FillInitialBoardSpecialMatchPossibleBlokcs = true;
        puzzle.SettingIngame(settings, seed);
        for (int turn = 0; turn < 10; turn++) puzzle.PlayTurn();
        destroyed = puzzle.DestroyedBlocks;
        return steps;
    }
}
