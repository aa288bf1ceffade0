using QvEngine;
using QvEngine.Layouts;

namespace Game.Board.Effects;

/// <summary>The look of one hero's skill on the board: a template to copy for each of its stages. Any of them may be missing.</summary>
public sealed class PuzzleFxChunk : Component
{
    [Bind] private GameObject? _setupTrail;
    [Bind] private GameObject? _setupDone;
    [Bind] private GameObject? _destroyDone;
    [Bind] private GameObject? _execute;

    /// <summary>Flies from the hero to a cell.</summary>
    public GameObject? SetupTrail => _setupTrail;

    /// <summary>The block in that cell has changed.</summary>
    public GameObject? SetupDone => _setupDone;

    /// <summary>That block is destroyed.</summary>
    public GameObject? DestroyDone => _destroyDone;

    /// <summary>That block fires at a foe. It points upwards and is turned by its user.</summary>
    public GameObject? Execute => _execute;
}
