namespace QvEngine.Input;

/// <summary>The objects that answer a touch. Each may be destroyed or hidden while the touch lasts.</summary>
/// <param name="First">The topmost object where the touch began.</param>
/// <param name="Press">Got "down" and is owed "up".</param>
/// <param name="Click">Is clicked if the touch ends on it.</param>
/// <param name="Hold">Is told when the touch has stayed for a while.</param>
/// <param name="Hover">Was told that the touch is over it and is owed "exit".</param>
/// <param name="Drag">Is being dragged and is owed "drag ends".</param>
/// <param name="HasMoved">Moved so far that the touch is no tap any more.</param>
internal readonly record struct TouchTargets(
    GameObject? First, GameObject? Press, GameObject? Click, GameObject? Hold, GameObject? Hover, GameObject? Drag, bool HasMoved);
