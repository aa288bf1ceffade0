using QvCore.Puzzle.QVMessagePack;

namespace QvCore.Puzzle.Ingame.BlockProcess;

/// <summary>
/// The turn of the gimmick blocks: they act, most count down, and those whose count has run out leave the board.
/// What an action does to the battle is up to the listeners.
/// </summary>
internal sealed partial class QvPuzzleBlockProcess
{
    private static readonly Comparison<QV3MBlock> OldestFirst = (a, b) => a.useTurnBlock_HistoryNumber.CompareTo(b.useTurnBlock_HistoryNumber);

    /// <returns>How many blocks had their last turn.</returns>
    public int Process_GimmickTurnDecrease()
    {
        List<QV3MBlock> turnBlocks = _infoData.useTurnBlockList;
        StableSort.Sort(turnBlocks, OldestFirst);
        float actionTime = 0;
        foreach (QV3MBlock block in turnBlocks) TakeTurn(block, ref actionTime);
        return RemoveExpired(turnBlocks, actionTime + _timing.m_GimmickTurnEndPause);
    }

    private void TakeTurn(QV3MBlock block, ref float actionTime)
    {
        // Bombs, clowns and berries do not count the turn in which they came.
        if (block.CheckIsCreateTurnAndDoNotDecreaseTurnBlock() || !block.IsUseTurnBlock()) return;
        if (block.IsDestroyByTurnBlock())
        {
            block.ModGimmickCurrValue01(-1);
            if (block.IsCreateTurnNotDecreaseTurnBlock() && block.CurrRemainTurn < 1) return;
        }

        bool isAnimated = QV3MBlockUtil.NeedAnimationPlay(block.GetBlockTypeExt(), block.GimmickCurrValue02);
        if (isAnimated) _render.PlayAnimation(block.GetID(), block.GetBlockTypeExt(), actionTime);
        SendExecute(block, false, actionTime + _timing.m_GimmickExcutionDamageDelay);
        if (isAnimated) actionTime += _timing.m_GimmickDecreseTurnExcuteDelayPerBlock;
    }

    private int RemoveExpired(List<QV3MBlock> turnBlocks, float delayTime)
    {
        var message = new QVMsgBlockDestroyInfoList();
        List<QV3MBlock> expired = _lists.GetCurrCacheBlockList();
        foreach (QV3MBlock block in turnBlocks)
        {
            if (!block.IsUseTurnBlock()) continue;
            PlayTurnDecreaseSound(block.GetBlockTypeExt(), block.CurrRemainTurn, delayTime);
            ShowBlock(block, delayTime);
            if (!block.IsDestroyByTurnBlock() || block.CurrRemainTurn > 0) continue;

            QV3MBlockExtInfo snapshot = Snapshot(block);
            block.SetCurrHP(1);
            if (!block.IsCreateTurnNotDecreaseTurnBlock()) _render.PlayBlockDestroyAnimation(block.GetID(), delayTime);
            if (SubBlock(snapshot, block, delayTime, out var info, EBlockDestroyReason.GimickBlockDisappear)) message.AddData(info);
            expired.Add(block);
        }

        // A cover may have saved the block, but its turns are over all the same.
        foreach (QV3MBlock block in expired) _infoData.Unregister_UseTurnBlock(block);
        SendIfAny(message);
        return expired.Count;
    }

    /// <summary>Makes the turn gimmick with this id act at once.</summary>
    public bool ForceTurnExecuteBlockByID(uint blockID, float delayTime)
    {
        QV3MBlock? block = _board.GetBlockByID(blockID);
        return block != null && ProcessTurnExecuteBlock(block, delayTime);
    }

    private bool ProcessTurnExecuteBlock(QV3MBlock block, float delayTime)
    {
        if (!block.IsUseTurnBlock()) return false;
        _render.PlayAnimation(block.GetID(), block.GetBlockTypeExt(), delayTime);
        SendExecute(block, true, delayTime);
        return true;
    }

    private void SendExecute(QV3MBlock block, bool isInstallTurn, float delayTime) => _messages.Send(new QVMsgBlockExecute
    {
        BlockId = block.GetID(),
        Block = block,
        BlockTypeExt = block.GetBlockTypeExt(),
        createEntityID = block.created_entityID,
        IsInstallTurn = isInstallTurn,
    }, delayTime);
}
