using System.Numerics;
using Game.Board.Blocks;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame.IngameData;
using QvCore.Puzzle.QVMessagePack;
using QvEngine;

namespace Battle.Tests.Board;

/// <summary>Plays a random stage with random moves, skills and stray touches at a random speed, and reports the first thing that a player would notice.</summary>
internal sealed class RandomGame(BoardRig rig, int seed)
{
    private const int Moves = 25;

    /// <summary>Falling blocks never come closer than in passing a corner, which is 0.707 cells.</summary>
    private const float MinDistance = 0.7f;

    /// <summary>In cells a second. A block that has risen through ten rows in a long cascade comes near it.</summary>
    private const float MaxSpeed = 70;

    private readonly Random _random = new(seed);
    private readonly Dictionary<QvUIBlock, Vector2> _lastSeen = [];
    private readonly List<Vector2> _falling = [];
    private string? _fault;
    private bool _isLost;

    public int MovesPlayed { get; private set; }

    /// <returns>What went wrong, or null.</returns>
    public string? Play()
    {
        int repairs = rig.Puzzle.ClientRenderProcess.RepairCount;
        Time.Scale = _random.Next(1, 4);
        rig.Watch = WatchBlocks;
        using IDisposable losses = rig.Puzzle.MessageDelivery.RegistReceiver<QVMsgNotFoundMatchPossible>(_ => _isLost = true);
        rig.Start(CreateStage(), (uint)seed + 1);
        while (true)
        {
            _fault ??= rig.Errors.FirstOrDefault() ?? rig.FindDrift();
            if (rig.Puzzle.ClientRenderProcess.RepairCount != repairs) _fault ??= "a block had to be put right";
            if (_fault != null || _isLost || MovesPlayed == Moves) break;
            Move();
            MovesPlayed++;
            rig.PlayUntilInputOpens();
        }

        rig.Watch = null;
        return _fault == null ? null : $"Seed {seed}, move {MovesPlayed}: {_fault}";
    }

    /// <summary>Every fourth stage rains special blocks, so that merges and long chains meet the gimmicks.</summary>
    private QvPuzzleSettingData CreateStage()
    {
        QvPuzzleSettingData stage = RandomStage.Create(_random);
        if (seed % 4 != 0) return stage;
        for (BlockTypeExt special = BlockTypeExt.Horizontal; special <= BlockTypeExt.Missile; special++)
        {
            stage.StageMapInfo.GenInfoList.Add(new QVIngameSettingGenInfo(RandomStage.RandomColor(_random), special, 0.04f));
        }

        return stage;
    }

    private void Move()
    {
        int choice = _random.Next(10);
        if (choice < 2) Skills.Use(rig.Puzzle, _random);
        else if (choice < 4) Touch();
        else rig.Puzzle.ExecuteAutoPlayMatching();
    }

    private void Touch()
    {
        int x = _random.Next(rig.Puzzle.BoardSizeX - 1);
        int y = _random.Next(rig.Puzzle.BoardSizeY - 1);
        int down = _random.Next(2);
        if (_random.Next(4) == 0) rig.ViewAt(x, y).OnClickEnter();
        else rig.Swap(x, y, x + 1 - down, y + down);
    }

    private void WatchBlocks()
    {
        if (!rig.Puzzle.IsWaitingForInput && _random.Next(20) == 0) Touch();

        bool isFall = false;
        foreach (QvRenderBlock block in rig.Puzzle.RenderBlockManager.All) isFall |= block.CurrentState == block.States.FullStepDown;

        _falling.Clear();
        foreach (QvRenderBlock block in rig.Puzzle.RenderBlockManager.All)
        {
            QvUIBlock view = block.GetUIBlock();
            if (block.IsLeaving)
            {
                _lastSeen.Remove(view);
                continue;
            }

            Vector2 cell = rig.CellOf(view.TransferRoot);
            if (_lastSeen.TryGetValue(view, out Vector2 last) && Vector2.Distance(cell, last) > MaxSpeed * Time.Delta) _fault ??= $"a block jumps from {last} to {cell}";
            _lastSeen[view] = cell;
            if (isFall) AddFalling(cell);
        }
    }

    private void AddFalling(Vector2 cell)
    {
        foreach (Vector2 other in _falling)
        {
            if (Vector2.Distance(cell, other) < MinDistance) _fault ??= $"blocks overlap at {cell} and {other}";
        }

        _falling.Add(cell);
    }
}
