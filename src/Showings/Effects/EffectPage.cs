/*
 * Builds a board of 7 by 11 cells and repeats the round that a derived page writes in Play.
 * OnCreated readies the atlas, the effect cache and the factory before OnShown starts the rounds,
 * which rely on them. A round usually calls Begin to fill the board, then Put, Burst or BurstAll
 * to change it while the factory draws its effects above. Delayed bursts are not called off by
 * Begin, so a round must wait until they are over.
 */
using System.Collections;
using System.Numerics;
using Game.Board.Effects;
using Game.Services.Assets;
using QvCore.Puzzle.Common;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Routines;

namespace Showings.Effects;

/// <summary>A page of the gallery: a board of still blocks over which the real factory plays its effects, again and again.</summary>
public abstract class EffectPage : Component
{
    protected const int Columns = 7;
    protected const int Rows = 11;
    private const float CellSize = 98;

    [Bind] private GameObject _cells;
    [Bind] private Transform _low;
    [Bind] private Transform _medium;
    [Bind] private Transform _high;
    [Bind] private Text _caption;

    private readonly Image[,] _blocks = new Image[Columns, Rows];

    protected QvPuzzleUIEffectFactory Factory { get; } = new();

    protected GameObject Layer => _high.GameObject;

    /// <summary>
    /// Depends on the cell alone, so a burst can ask for the colour again later. All divisions drop
    /// the remainder: for (3, 5) the sum is 3 + 10 + 1 + 1 = 15, which leaves 0 and gives Red.
    /// </summary>
    protected static BlockType ColorAt(int x, int y) => BlockType.Red + ((x + (2 * y) + (x / 3) + (y / 4 * x / 2)) % 5);

    protected override void OnCreated()
    {
        AtlasService.Instance.LoadIngameItemBlockAtlas();
        QvPuzzleUIEffectCache.Initialize(Transform);
        Factory.Initialize(null, _low, _medium, _high, this);
        for (int y = 0; y < Rows; y++)
            for (int x = 0; x < Columns; x++)
            {
                AddImage(x, y, CellSize).Sprite = Sprites.Find((x + y) % 2 == 0 ? "board_cell" : "board_cell_light");
                // Only the block's image is kept, since the cell beneath never changes. At 112
                // against 98 neighbouring blocks overlap by 14.
                _blocks[x, y] = AddImage(x, y, 112);
            }
    }

    protected override void OnShown() => StartRoutine(Repeat());

    /// <summary>
    /// The cache is static and would otherwise outlive the page.
    /// </summary>
    protected override void OnDestroyed() => QvPuzzleUIEffectCache.Release();

    /// <summary>One round of the page.</summary>
    protected abstract IEnumerator Play();

    /// <summary>The middle of a cell on the screen; row 0 is the top row.</summary>
    protected Vector2 At(float x, float y) => _cells.Transform.ToWorld(new Vector2(x - ((Columns - 1) / 2f), ((Rows - 1) / 2f) - y) * CellSize);

    /// <summary>Fills the board anew and says what comes.</summary>
    protected void Begin(string caption)
    {
        _caption.Value = caption;
        for (int y = 0; y < Rows; y++)
            for (int x = 0; x < Columns; x++)
                Put(x, y, $"item_{ColorAt(x, y)}");
    }

    protected void Put(int x, int y, string? sprite) => _blocks[x, y].Sprite = sprite is null ? null : Sprites.Find(sprite);

    protected void Burst(int x, int y, float delay) => CallLater(delay, () =>
    {
        // The burst takes its colour from ColorAt and not from the sprite, so it suits cells as
        // Begin filled them.
        Put(x, y, null);
        Factory.CreateBlockDestroyEffect(At(x, y), ColorAt(x, y));
    });

    /// <summary>Bursts every block for which there is a time.</summary>
    protected void BurstAll(Func<int, int, float?> delayOf)
    {
        for (int y = 0; y < Rows; y++)
            for (int x = 0; x < Columns; x++)
                if (delayOf(x, y) is { } delay) Burst(x, y, delay);
    }

    private IEnumerator Repeat()
    {
        while (true)
        {
            yield return Play();
            yield return Wait.Seconds(0.2f);
        }
    }

    private Image AddImage(int x, int y, float size)
    {
        var image = new GameObject("", _cells).Add<Image>();
        image.Transform.Size = new Vector2(size);
        // Cell (0, 0) lies 294 left of the middle and 490 above it.
        image.Transform.Position = At(x, y);
        return image;
    }
}
