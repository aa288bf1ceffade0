using QvCore.Puzzle.Ingame;
using QvCore.Puzzle.Module.Message;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Tests.Puzzle;

/// <summary>One number for everything that a game did: its boards and its messages, in whatever order the messages came.</summary>
internal sealed class GameDigest
{
    private const ulong Prime = 1099511628211;

    public ulong Value { get; private set; }

    public void Clear() => Value = 0;

    public void Add(QV3MBoard board, int turn)
    {
        ulong hash = (ulong)turn;
        foreach (QV3MBlock block in board.BlockList)
        {
            Mix(ref hash, (int)block.GetID(), (int)block.GetBlockType(), (int)block.GetBlockTypeExt(), (int)block.GetBlockCoveredType(),
                block.PropCurrHP, block.CurrHp, block.GimmickCurrTurn, block.GimmickCurrValue02);
        }

        Value += hash;
    }

    public void Add(QVMessagePacket packet)
    {
        ulong hash = 0;
        Mix(ref hash, packet.MessageType);
        switch (packet)
        {
            case QVMsgBlockCreate created:
                Mix(ref hash, (int)created.BlockId, (int)created.BlockType, (int)created.BlocktypeExt, created.LeftTurn, created.Value02);
                break;

            case QVMsgBlockDestroyInfoList destroyed:
                foreach (QVMsgBlockDestroyInfoList.BlockDestroyInfo info in destroyed.BlockDestroyInfos)
                {
                    Mix(ref hash, (int)info.BlockId, info.CoordX, info.CoordY, (int)info.BlockType, (int)info.BlockExtType, (int)info.DestroyReason,
                        (int)info.MatchedLogic, info.CurrRemainTurn, BitConverter.SingleToInt32Bits(info.DelayTime));
                }

                break;

            case QVMsgExecutedUserCommandData command:
                Mix(ref hash, (int)command.CommandType, (int)command.Value1, (int)command.Value2);
                break;

            case QVMsgEndMatchBlocks matched:
                Mix(ref hash, matched.MatchComboCount);
                break;

            case QVMsgOnSpecialPang fired:
                Mix(ref hash, (int)fired.eSpecialRenderType, fired.nCordinateX, fired.nCordinateY, BitConverter.SingleToInt32Bits(fired.fDelay));
                break;
        }

        Value += hash;
    }

    private static void Mix(ref ulong hash, params ReadOnlySpan<int> values)
    {
        foreach (int value in values) hash = unchecked((hash ^ (uint)value) * Prime + 1);
    }
}
