/*
 * Lays out the tray for one board: SetBoardInfo sizes the cell area, replaces the old cups with
 * copies of one template, and repaints the tray last. Size reads that same area, so it fits a
 * board only once SetBoardInfo has run; the main view relies on this order when it scales the
 * whole.
 */
using System.Numerics;
using QvCore.Puzzle.Common;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Board.Views;

/// <summary>The tray with one cup for each cell, and the place where the blocks stand.</summary>
public sealed class QvUIBoard : Component
{
    [Bind] private Transform _blockParent;
    [Bind] private Grid _cellGrid;
    [Bind] private Transform _cellBG;
    [Bind] private StillLayer _tray;
    [Bind] private Image _cell;
    [Bind] private Sprite? _darkCell;
    [Bind] private Sprite? _lightCell;
    [Bind] private Sprite? _unusableCell;

    public Transform BlockParent => _blockParent;

    public Canvas? BlockCanvas => GameObject.GetInParents<Canvas>();

    public int CellWidth => (int)_cellGrid.CellSize.X;

    public int CellHeight => (int)_cellGrid.CellSize.Y;

    /// <summary>Of all cells together, without the frame.</summary>
    public Vector2 Size => _cellBG.Size;

    public void SetBoardInfo(QV3MBoard board, int width)
    {
        // The grid wraps after this many cups, while the loops below make MaxWidth cups for a row,
        // so both numbers have to agree.
        _cellGrid.Columns = width;
        _cellBG.Size = _cellGrid.CellSize * new Vector2(board.MaxWidth, board.MaxHeight);
        _cellGrid.GameObject.DestroyChildren();
        for (int y = 0; y < board.MaxHeight; y++)
        {
            for (int x = 0; x < board.MaxWidth; x++)
            {
                var cell = _cell.Copy(_cellGrid.GameObject);
                // A cell without a block counts as usable. The others alternate by the sum of x
                // and y: (0,0) and (1,1) are light, (1,0) and (0,1) dark.
                bool isUnusable = board.GetBlock(x, y)?.GetBlockType() == BlockType.Unusable;
                cell.Sprite = isUnusable ? _unusableCell : (x + y) % 2 == 0 ? _lightCell : _darkCell;
                cell.GameObject.SetActive(true);
            }
        }

        _tray.Repaint();
    }
}
