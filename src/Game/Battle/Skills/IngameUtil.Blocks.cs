using QvCore.Puzzle.Common;
using QvCore.Puzzle.QVMessagePack;

namespace Game.Battle.Skills;

/// <content>What skills have put into blocks.</content>
public static partial class IngameUtil
{
    /// <summary>The share by which a block strikes harder.</summary>
    public static float GetReinforceValue(QVMsgBlockDestroyInfoList.BlockDestroyInfo info) =>
        info.BlockExtType is BlockTypeExt.Reinforced or BlockTypeExt.Soldier or BlockTypeExt.DevilArrow ? info.GimmickDataValue02 * 0.01f : 0;
}
