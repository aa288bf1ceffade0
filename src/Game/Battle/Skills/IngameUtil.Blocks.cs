using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;
using RaidColor = QvApiModels.Guild.Raid.ColorType;

namespace Game.Battle.Skills;

/// <content>What skills have put into blocks, and how the server is told of blocks and moves.</content>
public static partial class IngameUtil
{
    /// <summary>The share by which a block strikes harder.</summary>
    public static float GetReinforceValue(QVMsgBlockDestroyInfoList.BlockDestroyInfo info) =>
        info.BlockExtType is BlockTypeExt.Reinforced or BlockTypeExt.Soldier or BlockTypeExt.DevilArrow ? info.GimmickDataValue02 * 0.01f : 0;

    public static InGameStep ToIngameStep(QVMsgExecutedUserCommandData packet) =>
        new() { CommandType = (InputCommandType)packet.CommandType, Value1 = packet.Value1, Value2 = packet.Value2, Value3 = packet.Value3 };

    public static RaidColor ToQvApiColor(BlockType type) => type switch
    {
        BlockType.Red => RaidColor.Red,
        BlockType.Green => RaidColor.Green,
        BlockType.Purple => RaidColor.Purple,
        BlockType.Yellow => RaidColor.Yellow,
        BlockType.Blue => RaidColor.Blue,
        _ => throw new ArgumentOutOfRangeException(nameof(type), $"UnExpected FunctionType : {type}"),
    };
}
