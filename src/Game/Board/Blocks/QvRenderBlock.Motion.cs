using System.Numerics;
using Game.Board.Sounds;
using Game.Board.States;
using Game.Board.Views;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;

namespace Game.Board.Blocks;

/// <summary>Place, size, depth and clips. Movements that outlast a state, the bounce and the punch, add to whatever comes next.</summary>
public sealed partial class QvRenderBlock
{
    private const float PunchSeconds = 0.22f;
    private const float PunchHeight = 0.2f;
    private const float RattleSeconds = 0.28f;
    private const float RattleUnits = 7;
    private const int RattleSwings = 3;

    private Vector2 _shownCell;
    private float _scale = 1;
    private float? _bounceTime;
    private float? _punchTime;
    private float? _rattleTime;

    public Vector2 UIWorldPosition => View.TransferRoot.Position;

    /// <summary>Whether it still leans towards a neighbour.</summary>
    public bool IsReserveDirecting => View.IsReserveDirecting;

    private bool IsInItsCell => _shownCell == QVPuzzleUtil.ToVector2(Coord);

    /// <summary>Draws it over all other blocks, or that many places from there.</summary>
    public void ModSpriteDepthFromMax(int add) => View.GameObject.SiblingIndex = _surroundings.Parent.GameObject.ChildCount - 1 + add;

    internal void SetVisible(bool visible)
    {
        if (visible != View.IsVisible || !visible) View.SetVisible(visible);
        IsVisible = visible;
    }

    internal void SetActiveRootObject(bool active) => View.SetActiveRootObject(active);

    internal void SetUIBlockPositionByCoord(Vector2 cell)
    {
        _shownCell = cell;
        View.TransferRoot.LocalPosition = _surroundings.Cells.ConvertCellPosToLocalPosition(cell.X, cell.Y) + View.OffsetPos;
    }

    internal void ResetUIBlockPosByCurrCoord() => SetUIBlockPositionByCoord(QVPuzzleUtil.ToVector2(Coord));

    /// <summary>Leans so many units towards a neighbouring cell and comes back. Rows count downwards, the screen upwards.</summary>
    internal void LeanTowards(QVCoordinate cell, float units, float duration) =>
        View.PlayReserveSwapLocalPosition(duration, (cell.x - CoordX) * units, (cell.y - CoordY) * -units);

    internal void StopLeaning() => View.ResetReserveSwapTransferRoot();

    /// <summary>A new block waits unseen outside the board.</summary>
    internal void StandAtStartOf(List<QV3MBlock.Record> path)
    {
        SetUIBlockPositionByCoord(FallPath.CellAt(path, 0));
        SetVisible(!FallPath.IsEntry(path[0]));
    }

    internal void SetAlpha(float alpha) => View.SetAlpha(alpha);

    internal void PlayFulldownAlphaShowDirect()
    {
        SetVisible(true);
        View.PlayAlphaShowDirect(Tuning.m_BlockFulldownAlphaDuration, Tuning.m_BlockFulldownAlphaCurve);
    }

    /// <summary>Bounces, the more the further it has fallen.</summary>
    internal void Land(int cells)
    {
        float highest = Tuning.m_BlockFulldownstepBounceTotalHeight;
        _bounceTime = 0;
        View.StartBounce(Tuning.m_BlockFulldownstepBounceHeightAnim.Evaluate(cells / highest) * highest);
        _surroundings.Sounds.PlaySound(QfIngameSoundType.Block_Drop01);
    }

    private void UpdateBounce()
    {
        if (_bounceTime == null) return;
        if (_bounceTime < Tuning.m_BlockFulldownstepBounceTotalTime)
        {
            _bounceTime += Time.Delta;
            View.UpdateBounce();
            return;
        }

        _bounceTime = null;
        View.EndBounce();
    }

    internal void SetScale(float scale)
    {
        _scale = scale;
        ShowScale();
    }

    /// <summary>Swells for a moment, to draw the eye.</summary>
    private void Punch() => _punchTime ??= 0;

    private void UpdatePunch()
    {
        if (_punchTime == null) return;
        _punchTime += Time.Delta;
        if (_punchTime >= PunchSeconds) _punchTime = null;
        ShowScale();
    }

    /// <summary>Shows that it feels the finger, but is held where it is.</summary>
    internal void Rattle()
    {
        ModSpriteDepthFromMax(0);
        _rattleTime = 0;
    }

    private void UpdateRattle()
    {
        if (_rattleTime == null) return;
        _rattleTime += Time.Delta;
        float progress = Math.Min(1, _rattleTime.Value / RattleSeconds);
        float swing = MathF.Sin(progress * RattleSwings * MathF.Tau) * (1 - progress);
        View.ReserveSwapTransferRoot.LocalPosition = new Vector2(swing * RattleUnits, 0);
        if (progress >= 1) _rattleTime = null;
    }

    private void ShowScale()
    {
        float punch = MathF.Sin(Ease.OutQuad((_punchTime ?? 0) / PunchSeconds) * MathF.PI);
        View.SetScale(_scale * (1 + (PunchHeight * punch)));
    }

    /// <summary>Only sweets crumble. Stones, crates and their like throw splinters of their own.</summary>
    internal void ThrowCrumbs()
    {
        if (BlockType != BlockType.Gimmick) _surroundings.Effects.CreateBlockDestroyEffect(UIWorldPosition, BlockType);
        ThrowMud();
    }

    /// <summary>The rules announce splinters for stones, crates and logs, but nothing for a swamp.</summary>
    internal void ThrowMud()
    {
        if (BlockTypeExt == BlockTypeExt.Swamp) _surroundings.Effects.CreateSwampHitEffect(UIWorldPosition);
    }

    internal void ShowBirth() => _surroundings.Effects.CreateBlockMakeSpecialBlock(UIWorldPosition, BlockTypeExt);

    internal void PlayBlockObjectAnimationAll(QvUIBlockAnimationState state, bool forceStop = true) => View.PlayBlockObjectAnimationAll(state, 1, forceStop);

    internal void PlayBlockObjectAnimation(QvUIBlockObjectType objectType, QvUIBlockAnimationState state) => View.PlayBlockObjectAnimation(objectType, state);

    /// <summary>Shots and ends have fixed lengths, because the battle times its hits by them.</summary>
    internal float GetBlockObjectAnimationLength(QvUIBlockAnimationState state) => state switch
    {
        QvUIBlockAnimationState.CannonShoot => 0.833f,
        QvUIBlockAnimationState.GattlingShoot => 0.8f,
        QvUIBlockAnimationState.DestroyBlock => 1,
        _ => View.GetBlockObjectAnimationLength(state),
    };

    internal float GetBlockObjectAnimationLength(QvUIBlockObjectType objectType, QvUIBlockAnimationState state) =>
        View.GetBlockObjectAnimationLength(objectType, state);

    internal void StopBlockAnimation() => View.StopAnimation();
}
