using System.Numerics;
using Game.Services.Assets;
using QvCore.Puzzle.Ingame;
using QvEngine;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>The whole board on the screen: tray, blocks, and the layers for what lies over them.</summary>
public sealed class QvUIPuzzleMain : Component
{
    [Bind] private Canvas _canvasLowDepthEffectParent;
    [Bind] private Canvas _canvasMediumDepthEffectParent;
    [Bind] private Canvas _canvasHighDepthEffectParent;
    [Bind] private Transform _cacheParent;
    [Bind] private QvUIPuzzleFocusBlock _focusBlock;
    [Bind] private QvUIBoard _uiBoard;
    [Bind] private ClipPlayer _blockAnim;
    [Bind] private Canvas _canvasBlock1;
    [Bind] private Canvas _canvasBlock2;
    [Bind] private Canvas _canvasBlock3;
    [Bind] private Transform _whole;
    [Bind] private Transform _belowBlocks;

    /// <summary>The most that the cells may take. A larger board is made smaller as a whole, with its effects.</summary>
    public Vector2 Room { get; set; }

    public QvUIBoard UIBoard => _uiBoard;

    /// <summary>Where views and effects wait until they are needed again.</summary>
    public Transform CacheParent => _cacheParent;

    /// <summary>For marks on the tray.</summary>
    public Transform BelowBlocks => _belowBlocks;

    public Transform BlockNormalDepthParent => _uiBoard.BlockParent;

    public Transform UILowEffectParent => _canvasLowDepthEffectParent.Transform;

    public Transform UIMediumDepthEffectParent => _canvasMediumDepthEffectParent.Transform;

    public Transform UIHighDepthEffectParent => _canvasHighDepthEffectParent.Transform;

    public static QvUIPuzzleMain? Create() => QvTemplateUtil.GetTemplateInstanceComponent<QvUIPuzzleMain>("Prefab/UI/Ingame/UIPuzzleMain");

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void SetParent(Transform? parent) => QvTransform.SetParent(parent, Transform);

    public void InitializeDepth(QvUIPuzzleDepth? depthControl)
    {
        if (depthControl == null) return;
        SetOrder(GameObject.GetInParents<Canvas>(), depthControl.StandDepth);
        SetOrder(_uiBoard.BlockCanvas, depthControl.StandDepth);
        SetOrder(_canvasLowDepthEffectParent, depthControl.FxLowDepth);
        SetOrder(_canvasMediumDepthEffectParent, depthControl.FxMediumDepth);
        SetOrder(_canvasHighDepthEffectParent, depthControl.FxHighDepth);
        SetOrder(_canvasBlock1, depthControl.StandDepth + 1);
        SetOrder(_canvasBlock2, depthControl.StandDepth + 2);
        SetOrder(_canvasBlock3, depthControl.StandDepth + 3);
        depthControl.BlockCanvas1 = _canvasBlock1;
        depthControl.BlockCanvas2 = _canvasBlock2;
        depthControl.BlockCanvas3 = _canvasBlock3;
    }

    /// <summary>Ends what the last board left running.</summary>
    public void Settings()
    {
        StopAllRoutines();
        _blockAnim.Stop();
        _blockAnim.Transform.ResetPlace();
        StopSelectedBlockDirect();
    }

    public void SetBoardInfo(QV3MBoard board, int width)
    {
        _uiBoard.SetBoardInfo(board, width);
        var fit = Room / _uiBoard.Size;
        _whole.Size = _uiBoard.Size;
        _whole.Scale = new Vector2(MathF.Min(1, MathF.Min(fit.X, fit.Y)));
    }

    public void PlaySelectedBlockDirect(Vector2 worldPos) => _focusBlock.PlayDirect(worldPos);

    public void StopSelectedBlockDirect() => _focusBlock.StopDirect();

    /// <summary>Moves the board as a whole: "Collapse", or the lighter "Shake" and "Nudge".</summary>
    public void PlayBoardAnim(string animationClipName) => _blockAnim.Play(animationClipName);

    private static void SetOrder(Canvas? canvas, int order)
    {
        if (canvas != null) canvas.SortingOrder = order;
    }
}
