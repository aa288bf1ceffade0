using System.Numerics;
using Game.Services.Assets;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>The place on a screen where a board is built.</summary>
public sealed class QvPuzzleUIRoot : Component
{
    [Bind] private Vector2 _localPosition;
    [Bind] private Canvas _rootCanvas;
    [Bind] private QvUIPuzzleDepth _depth;
    [Bind] private Transform _ingameParent;

    public Canvas RootCanvas => _rootCanvas;

    public QvUIPuzzleDepth Depth => _depth;

    public Transform IngameParent => _ingameParent;

    protected override void OnStarted() => Transform.LocalPosition = _localPosition;

    /// <summary>For scenes that show a board without a battle.</summary>
    public static QvPuzzleUIRoot? Create(GameObject? parent = null)
    {
        var root = QvTemplateUtil.GetTemplateInstanceComponent<QvPuzzleUIRoot>("Prefab/UI/PuzzleUIRoot", parent);
        if (root != null) root.GameObject.Name = "UI Root";
        return root;
    }
}
