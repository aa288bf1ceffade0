/*
 * Keeps the list of objects that draw this block, at most one found per type. ShowBlockObjectType
 * finds or creates an object and activates it; the others are only hidden, ready to be shown
 * again, until DestroyBlockObjectAll empties the list. Animation calls go through the same list
 * and turn states into clip names with QvBlockPropertyData.
 */
using Game.Board.Views.Objects;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Board.Views;

/// <summary>The block objects: one for each look that the block has had, made when it is first needed.</summary>
public sealed partial class QvUIBlock
{
    [Bind] private Transform _blockObjectParent;

    private readonly List<QvUIBlockObject> _blockObjectList = new(4);
    private QvUIPuzzleDepth? _puzzleDepth;
    private bool _isGray;

    public Transform BlockObjectParent => _blockObjectParent;

    /// <summary>Counts for the objects that are made from now on.</summary>
    public void SetDepthControl(QvUIPuzzleDepth? depth) => _puzzleDepth = depth;

    /// <summary>
    /// Returns a known object even if it is hidden. Without isCreateIfNotExist a missing one gives
    /// null, and None is never created.
    /// </summary>
    public QvUIBlockObject? GetBlockObject(QvUIBlockObjectType objectType, bool isCreateIfNotExist = false)
    {
        foreach (var known in _blockObjectList)
            if (known.BlockObjectType == objectType) return known;
        if (objectType == QvUIBlockObjectType.None || !isCreateIfNotExist) return null;

        var made = CreateAndAddBlockObject(objectType);
        // The new object may lie above the covers, so they are all moved to the front again to
        // stay over the block.
        foreach (var known in _blockObjectList)
            if (QvPuzzleUIUtils.IsCoveredType(known.BlockObjectType)) known.GameObject.MoveToFront();
        return made;
    }

    /// <summary>
    /// Never creates. A missing object is logged and gives null; one of another class gives null
    /// without a log.
    /// </summary>
    public T? GetBlockObject<T>(QvUIBlockObjectType objectType) where T : QvUIBlockObject
    {
        var found = GetBlockObject(objectType);
        if (found == null) Log.Error($"BlockObject가 없다. {objectType}");
        return found as T;
    }

    /// <summary>One that is shown already goes on with what it plays.</summary>
    public void ShowBlockObjectType(QvUIBlockObjectType objectType, bool isCreateWhenIfNotExist = true)
    {
        var found = GetBlockObject(objectType, isCreateWhenIfNotExist);
        // Returning early for an active object keeps its animation running, since ResetInfo is
        // only for one that was hidden.
        if (found == null || found.IsActive) return;
        found.SetActive(true);
        found.ResetInfo();
    }

    /// <summary>
    /// Both ends of the range are included, and objects outside it are not touched.
    /// </summary>
    public void ClearBlockObjectExcludeTypeInRange(QvUIBlockObjectType excludeType, QvUIBlockObjectType startType, QvUIBlockObjectType endType)
    {
        foreach (var known in _blockObjectList)
        {
            var type = known.BlockObjectType;
            if (type != excludeType && type >= startType && type <= endType) known.SetActive(false);
        }
    }

    public void DeactiveBlockObjectAll()
    {
        foreach (var known in _blockObjectList) known.SetActive(false);
    }

    public void DestroyBlockObjectAll()
    {
        DeactiveBlockObjectAll();
        foreach (var known in _blockObjectList) known.GameObject.Destroy();
        // Emptying the list makes the next lookup create a new object instead of returning a
        // destroyed one.
        _blockObjectList.Clear();
    }

    /// <summary>
    /// Reaches the objects in the list at the time of the call, hidden ones included.
    /// </summary>
    public void SetSize(float cellW, float cellH)
    {
        foreach (var known in _blockObjectList) known.SetSize(cellW, cellH);
    }

    /// <summary>Until the view shows another block.</summary>
    public void SetGray(bool on)
    {
        // Only a change of state walks the children, so repeated calls cost nothing.
        if (_isGray == on) return;
        _isGray = on;
        List<Graphic> graphics = [];
        _blockObjectParent.GameObject.GetAllInChildren(graphics);
        foreach (var graphic in graphics) graphic.Effect = on ? GreyEffect.Full : null;
    }

    public void PlayBlockObjectAnimationAll(QvUIBlockAnimationState state, float speedFactor = 1, bool forceStop = true)
    {
        foreach (var known in _blockObjectList)
            if (known.IsActive) known.PlayAnimation(QvBlockPropertyData.GetStateClipName(state), speedFactor, forceStop);
    }

    /// <summary>
    /// Unlike PlayBlockObjectAnimationAll, this does not check that the object is shown. A missing
    /// one only brings a warning.
    /// </summary>
    public void PlayBlockObjectAnimation(QvUIBlockObjectType objectType, QvUIBlockAnimationState state, float speedFactor = 1, bool forceStop = true)
    {
        var found = GetBlockObject(objectType);
        if (found == null) WarnOfMissing(objectType);
        else found.PlayAnimation(QvBlockPropertyData.GetStateClipName(state), speedFactor, forceStop);
    }

    /// <summary>The longest among the objects that are shown.</summary>
    public float GetBlockObjectAnimationLength(QvUIBlockAnimationState state)
    {
        // Lengths of 0.4 and 0.9 give 0.9; with no object shown the result stays 0.
        float longest = 0;
        foreach (var known in _blockObjectList)
            if (known.IsActive) longest = MathF.Max(longest, known.GetAnimationLength(QvBlockPropertyData.GetStateClipName(state)));
        return longest;
    }

    public float GetBlockObjectAnimationLength(QvUIBlockObjectType objectType, QvUIBlockAnimationState state)
    {
        var found = GetBlockObject(objectType);
        if (found != null) return found.GetAnimationLength(QvBlockPropertyData.GetStateClipName(state));
        WarnOfMissing(objectType);
        return 0;
    }

    public void StopAnimation()
    {
        foreach (var known in _blockObjectList) known.StopAnim();
        // The landing plays on clips of the view itself, not of the objects, so it is stopped
        // separately.
        StopBounceAnimAll();
    }

    private static void WarnOfMissing(QvUIBlockObjectType objectType) => Log.Warning($"해당 BlockObject가 없습니다. [ Type : {objectType} ]");

    private QvUIBlockObject? CreateAndAddBlockObject(QvUIBlockObjectType objectType)
    {
        var made = QvUIBlockObjectFactory.Create(objectType, _blockObjectParent.GameObject);
        if (made == null) return null;
        // The owner is set before the object initializes. An object that could not be made never
        // enters the list, so the loops need no null checks.
        made.UIBlock = this;
        made.Initialzie();
        made.SetDepthControl(_puzzleDepth);
        _blockObjectList.Add(made);
        return made;
    }
}
