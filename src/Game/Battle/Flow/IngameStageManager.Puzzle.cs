using System.Collections;
using Game.Battle.Skills;
using Game.Battle.Skills.Puzzle;
using Game.Battle.Units;
using Game.Services;
using Game.Services.Assets;
using QvApiModels.InGameVerifier;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.Ingame.PuzzleModule;
using QvCore.Puzzle.Maps;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;
using QvMetaTable.Defines;

namespace Game.Battle.Flow;

/// <content>The board of the battle, and what the battle makes of its messages.</content>
public partial class IngameStageManager
{
    private EnumeratorThread _blockFxThread = null!;
    private PuzzleTurnDriver? _driver;
    private IDisposable[] _registrations = [];

    public QVPuzzleSystem Match3GameSystem => Setting.Puzzle;

    /// <summary>The player's moves, as the server gets them.</summary>
    public List<InGameStep> Steps { get; } = [];

    /// <summary>Builds the board of a map, or the usual one without any.</summary>
    public void SetMapAsset(string? mapAsset)
    {
        if (_driver is null) Match3GameSystem.SettingIngame(GetPuzzleSettingData(mapAsset), Setting.Seed);
        else Match3GameSystem.ChangeBoard(GetPuzzleSettingData(mapAsset));
        Show.MarkColumns();
    }

    private QvPuzzleSettingData GetPuzzleSettingData(string? mapAsset)
    {
        QvPuzzleSettingData setting;
        if (string.IsNullOrEmpty(mapAsset))
        {
            setting = QvPuzzleDataFactory.GenerateIngameData(QvPuzzleDefines.INGAME_BOARD_SIZE_X, QvPuzzleDefines.INGAME_BOARD_SIZE_Y);
            setting.StartFullStepDown = true;
        }
        else
        {
            var map = ResourceManager.LoadResource<PuzzleMapData>("MapData/" + mapAsset, ResourceManager.Bundle.mapdata);
            setting = (map ?? throw new FileNotFoundException($"The map {mapAsset} is missing. Build the content again.")).CreateSettingData();
        }

        if (setting.StageMapInfo.BlockInfoList.Count == 0) SetPuzzleBlockLimits(setting);
        return setting;
    }

    /// <summary>Several heroes of one colour would win with the first board alone, so it holds fewer blocks of theirs.</summary>
    private void SetPuzzleBlockLimits(QvPuzzleSettingData setting)
    {
        foreach (var heroes in TeamManager.GetUnits(TeamType.Card).GroupBy(static unit => unit.ColorType))
        {
            if (heroes.Key is < ColorType.Red or > ColorType.Purple || heroes.Count() < 2) continue;
            string key = ConstantKeys.FirstBoardBlockNumberLimitHero(heroes.Count());
            int limit = Tables.ConstantRepository.GetInt(key);
            if (limit < 1) Log.Error($"{key}값 0이하로 상용하지 않기로했음");
            else setting.LimitCountInfo[IngameUtil.FromColorTypeToBlockType(heroes.Key)] = limit;
        }
    }

    private void RegistMessages()
    {
        _isTurnProcessing = false;
        var bus = Match3GameSystem.MessageDelivery;
        var gimmicks = new GimmickBlocks(this);
        _registrations =
        [
            bus.RegistReceiver<QVMsgUserInputSuccessSwap>(_ => StartMatchProcess()),
            bus.RegistReceiver<QVMsgOnSpecialPang>(OnSpecialBlockPang),
            bus.RegistReceiver<QVMsgBlockDestroyInfoList>(OnBlocksDestroyed),
            bus.RegistReceiver<QVMsgBlockDestroyInfoList>(gimmicks.OnDestroyed),
            bus.RegistReceiver<QVMsgBlockExecute>(gimmicks.OnExecuted),
            bus.RegistReceiver<QVMsgComboIncrease>(combo => _log.SetMaxCombo(combo.MatchComboCount)),
            bus.RegistReceiver<QVMsgExecutedUserCommandData>(OnMsgExecutedUserCommandData),
            bus.RegistReceiver<QVMsgNotFoundMatchPossible>(_ => OnNoMoveLeft()),
        ];
        _driver = new PuzzleTurnDriver(Match3GameSystem)
        {
            AfterFall = AfterFall,
            AfterCountdown = goOn => StartRoutine(EndCountdown(goOn)),
            AfterTurn = _ => StartRoutine(EndMatch()),
            SkipsGimmicks = () => TeamManager.HasDeadTeam,
        };
    }

    private void UnRegistMessages()
    {
        foreach (var registration in _registrations) registration.Dispose();
        _registrations = [];
        _driver?.Dispose();
        _driver = null;
    }

    /// <summary>From here to the end of the turn the player can do nothing, and no time limit runs.</summary>
    private IEnumerator EndCountdown(Action goOn)
    {
        yield return WaitBlockFx(() => _isTurnProcessing = true);
        goOn();
    }

    private IEnumerator EndMatch()
    {
        _isTurnProcessing = true;
        yield return WaitBlockFx(() => _stateController.SetState(eBattleState.EndMatch));
        _isTurnProcessing = false;
    }

    /// <summary>Goes on when all blocks have been seen to strike. Guns may still have to fire.</summary>
    private IEnumerator WaitBlockFx(Action goOn)
    {
        while (Match3GameSystem.MessageDelivery.IsNeedToWait) yield return null;
        yield return _blockFxThread.Wait();
        goOn();
    }

    private void OnBlocksDestroyed(QVMsgBlockDestroyInfoList message)
    {
        foreach (var info in message.BlockDestroyInfos) _log.CountBlock(info.BlockType);
        float bigBlockFactor = Tables.ConstantRepository.GetFloat(ConstantKeys.ConstFactorGimmickBlockBigDmg);
        ProcessBlockDestroyAttackProcess(QFBlockAttackProcess.Merge(message.BlockDestroyInfos, bigBlockFactor));
    }

    /// <summary>All blocks have come to rest, and are matched next.</summary>
    protected virtual void AfterFall(Action goOn) => MakeHelperBlocks(goOn);

    /// <summary>The player has moved.</summary>
    protected virtual void OnMsgExecutedUserCommandData(QVMsgExecutedUserCommandData command) => Steps.Add(IngameUtil.ToIngameStep(command));

    private void OnNoMoveLeft()
    {
        Show.Notify("Message_Block_Fail");
        StartRoutine(FailBattle());
    }
}
