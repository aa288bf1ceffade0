using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.PuzzleModule;

/// <summary>Building the board.</summary>
public abstract partial class QVPuzzleSystem
{
    /// <summary>
    /// Builds a new board. A seed of 0 asks for one made from the clock, which <see cref="Seed"/> then tells.
    /// Settings that make no board are reported and change nothing.
    /// </summary>
    public virtual void SettingIngame(QvPuzzleSettingData settingData, uint randomSeed)
    {
        string? fault = StageMapCheck.FindFault(settingData);
        if (fault != null)
        {
            _reportError?.Invoke($"잘못된 Data입니다. {fault}");
            return;
        }

        PuzzleSettingData = settingData;
        ResetInfoAll();
        _random.InitRandomSeed(randomSeed);
        SettingBoard(settingData.StageMapInfo);
        FillBoard(settingData);
        SettingUIAll(settingData);
    }

    /// <summary>
    /// Lays another board in the middle of a battle. The turn goes on where it was: who has not moved yet moves on the new board, and a move that
    /// is under way comes to its end there.
    /// </summary>
    public void ChangeBoard(QvPuzzleSettingData settingData)
    {
        (int turn, bool isHeld) = (CurrTurn, IsHeld);
        SettingIngame(settingData, Seed);
        PuzzleInfoData.CurrTurn = turn;
        IsHeld = isHeld;
        if (!IsIdle || turn == 0) return;
        if (IsWaitingForMove) AddUserInputIdleProcess();
        else MatchBlocks();
    }

    /// <summary>Lets a presentation build its views of the new board.</summary>
    protected virtual void SettingUIAll(QvPuzzleSettingData settingData)
    {
    }

    /// <summary>Drops counters, inputs, phases and messages. What waited for the old board must not reach the new one.</summary>
    protected virtual void ResetInfoAll()
    {
        PuzzleInfoData.ResetInfo();
        _blockProcess.ResetInfo();
        PlayerInputController.ResetInfoAll();
        _inputCommandProcess.Clear();
        ResetProcessAll();
        MessageDelivery.DropPackets();
    }

    /// <summary>Leaves the running phase, which still announces its end, and forgets the waiting ones.</summary>
    internal void ResetProcessAll()
    {
        _ingameProcess.ClearCurrentProcessor();
        _ingameProcess.ClearProcessQueue();
    }

    private void SettingBoard(QVIngameSettingStageMapInfo map)
    {
        BlockGenerator.ClearAll();
        foreach (QVIngameSettingGenInfo entry in map.GenInfoList)
        {
            BlockGenerator.GetBlockGeneratorInfo().AddBlockGenTypeInfo(entry.BlockType, entry.BlockTypeExt, entry.Rate);
        }

        foreach (QVIngameSettingGenInfo entry in map.SupplyGenQueueList)
        {
            BlockGenerator.AddSupplyGenQueue(entry.BlockType, entry.BlockTypeExt, QV3MBlockUtil.GetDefaultTurnValue(entry.BlockTypeExt), 1, 0);
        }

        Board.InitBoardInfo(map.BorderSizeX, map.BorderSizeY);
        foreach (QVIngameSettingSupplyInfo entry in map.SupplyInfoList) Board.SetSupplyType(entry.X, entry.Y, entry.SupplyType);
        SettingRepeatSupply(map);
        foreach (QVIngameSettingBlockInfo entry in map.BlockInfoList) PlaceBlock(entry);
        for (int i = 0; i < Board.BlockCount; i++)
        {
            bool isUnusable = Board.BlockList[i].GetBlockType() == BlockType.Unusable;
            Board.GetCellAt(i)!.SetCellUsableType(isUnusable ? LayerUsableType.Unusable : LayerUsableType.Usable);
        }
    }

    private void SettingRepeatSupply(QVIngameSettingStageMapInfo map)
    {
        if (map.RepeatBlockTurn <= 0 || map.RepeatBlockList.Count == 0) return;
        BlockGenerator.RepeatSupplyTurn = map.RepeatBlockTurn;
        BlockGenerator.RepeatBlockCreateAmount = map.RepeatBlockCreateAmount;
        foreach (QVIngameSettingGenInfo entry in map.RepeatBlockList)
        {
            BlockGenerator.RepeatSupplyBlockList.Add(new QVBlockGenTypeInfo(
                entry.BlockType, entry.BlockTypeExt, 0, QV3MBlockUtil.GetDefaultTurnValue(entry.BlockTypeExt),
                QV3MBlockUtil.GetMaxHpValueBlock(entry.BlockTypeExt), entry.GimmickValue02));
        }
    }

    private void PlaceBlock(QVIngameSettingBlockInfo entry)
    {
        QV3MBlock? block = Board.GetBlock(entry.X, entry.Y);
        if (block == null) return;
        QvPuzzleUtil.SetBlockSettingInfo(block, entry);
        PuzzleInfoData.Register_UseTurnBlock(block);
        MessageDelivery.Send(new QVMsgBlockCreate
        {
            BlockId = block.GetID(),
            BlockType = block.GetBlockType(),
            BlocktypeExt = block.GetBlockTypeExt(),
            LeftTurn = block.GimmickCurrTurn,
            Value02 = block.GimmickCurrValue02,
        });
    }

    private void FillBoard(QvPuzzleSettingData settingData)
    {
        if (settingData.LimitCountInfo.Count > 0)
        {
            BlockGenerator.FillBlocksWithLimitCount(_matchingFinder, settingData.LimitCountInfo, settingData.StartFullStepDown);
        }
        else if (settingData.FillInitialBoardSpecialMatchPossibleBlokcs)
        {
            BlockGenerator.FillBlocksUntilSpecialMatchPossile(_matchingFinder, settingData.StartFullStepDown);
        }
        else if (settingData.FillBlocks)
        {
            BlockGenerator.FillBlocks(_matchingFinder, settingData.StartFullStepDown);
        }

        if (!settingData.FillInitialBoardSpecialMatchPossibleBlokcs && !settingData.FillBlocks) return;
        if (IsMovePossible()) return;
        _blockProcess.ShuffleOnBoardSetting(Board.StartX, Board.EndX, Board.StartY, Board.EndY, false);
        QVPuzzleDebug.LogWarning("위에서 잘못 된것같다");
    }

    private bool IsMovePossible() => _matchingFinder.IsExistMatchDepthFindAll(Board.StartX, Board.EndX, Board.StartY, Board.EndY);

    /// <summary>Shuffles a board on which no move is left, not even a special block to tap, and gives a turn that still waits for its move back to the player.</summary>
    public void ShuffleIfNeeded()
    {
        if (!_blockProcess.IsExistMatchDepthFindAll()) _blockProcess.ShuffleWithFailMsg(Board.StartX, Board.EndX, Board.StartY, Board.EndY, true);
        if (IsIdle && IsWaitingForMove) AddUserInputIdleProcess();
    }

    /// <summary>Builds the first board again when this one holds a ready match or no move.</summary>
    public void ResetToInitialBoardIfNeeded()
    {
        bool isMatched = _matchingFinder.IsExistMatch(Board.StartX, Board.EndX, Board.StartY, Board.EndY);
        if (isMatched || !IsMovePossible()) SettingIngame(PuzzleSettingData, Seed);
    }
}
