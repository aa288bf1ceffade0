using QvCore.Puzzle.Ingame.Command;

namespace QvCore.Puzzle.Ingame.IngameScene;

/// <summary>Turns touches on blocks into commands, and keeps the swaps and the tap that were accepted in this turn.</summary>
/// <param name="addCommand">Queues a command until the next update.</param>
public sealed class QvPlayerInputController(Action<QvInputCommandData> addCommand)
{
    private readonly List<QVCoordinate> _swapSrcCoordList = new(4);
    private readonly List<QVCoordinate> _swapDestCoordList = new(4);
    private TurnEndType _turnEndType;
    private uint _srcSwapID;

    /// <summary>Whether an input was accepted in this turn, which closes it for others.</summary>
    internal bool IsCurrTurnEnd => _turnEndType != TurnEndType.None;

    /// <summary>The cell of the accepted tap, (-1, -1) for none.</summary>
    internal QVCoordinate SelectActiveCoord { get; private set; } = QVCoordinate.ErrorCoord;

    internal int SwapCoordCount => _swapSrcCoordList.Count;

    internal bool IsSelectActiveCoordInputed => SelectActiveCoord.x != -1 && SelectActiveCoord.y != -1;

    internal bool IsUserInputed => IsSelectActiveCoordInputed || SwapCoordCount > 0;

    /// <summary>The player taps a block.</summary>
    public void SelectBlock(uint selectBlockID) => AddCommand(QvInputCommandType.SelectBlock, selectBlockID);

    /// <summary>A drag begins on a block.</summary>
    public void SetSwapSrcID(uint swapID)
    {
        AddCommand(QvInputCommandType.SrcSelectSwapBlock, swapID);
        _srcSwapID = swapID;
    }

    /// <summary>The drag reaches another block. Its source stays, so that one drag can ask for several swaps.</summary>
    public void Swap(uint destSwapID)
    {
        if (_srcSwapID != 0 && _srcSwapID != destSwapID) AddCommand(QvInputCommandType.SwapBlock, _srcSwapID, destSwapID);
    }

    internal void AddSwapInfo(QVCoordinate srcCoord, QVCoordinate destCoord)
    {
        _swapSrcCoordList.Add(srcCoord);
        _swapDestCoordList.Add(destCoord);
    }

    internal void SetSelectInfo(QVCoordinate srcCoord) => SelectActiveCoord = srcCoord;

    internal QVCoordinate GetSrcSwapCoord(int idx) => GetCoord(_swapSrcCoordList, idx);

    internal QVCoordinate GetDestSwapCoord(int idx) => GetCoord(_swapDestCoordList, idx);

    internal void SetCurrTurnInputEnd(TurnEndType endType) => _turnEndType = endType;

    internal void ResetSwapInfo()
    {
        _srcSwapID = 0;
        _swapSrcCoordList.Clear();
        _swapDestCoordList.Clear();
        SelectActiveCoord = QVCoordinate.ErrorCoord;
    }

    internal void ResetInfoAll() => ResetSwapInfo();

    internal void ResetInfoForStartTurn()
    {
        ResetSwapInfo();
        _turnEndType = TurnEndType.None;
    }

    private static QVCoordinate GetCoord(List<QVCoordinate> list, int idx) =>
        (uint)idx < (uint)list.Count ? list[idx] : QVCoordinate.ErrorCoord;

    private void AddCommand(QvInputCommandType type, uint value1, uint value2 = 0) =>
        addCommand(QvInputCommandData.CreateInputCommandData(type, value1, value2, 0));
}
