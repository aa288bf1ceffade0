using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.PuzzleModule.GuildAttendance;

/// <summary>What the board that is played and all its replays have to agree on.</summary>
public static class GuildAttendanceRules
{
    public static QvPuzzleSettingData CreateBoard()
    {
        QvPuzzleSettingData settings = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
        settings.FillInitialBoardSpecialMatchPossibleBlokcs = true;
        return settings;
    }

    /// <summary>How many moves a special block or a merge gives back; 0 for any other message. Only the first gain of a turn counts.</summary>
    public static int GetEarnedMoves(QVMessagePacket packet) => packet switch
    {
        QVMsgEndMergeBlock { extType1: BlockTypeExt.ColorGem, extType2: BlockTypeExt.ColorGem } => 3,
        QVMsgEndMergeBlock => 2,
        QVMsgOnMakeSpecialBlock made when QV3MBlockUtil.IsMergeableType(made.BlockTypeExt) => 1,
        _ => 0,
    };
}
