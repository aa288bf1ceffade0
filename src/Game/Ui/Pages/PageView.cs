using QvEngine;

namespace Game.Ui.Pages;

/// <summary>The layer of a scene in which its pages stand.</summary>
public sealed class PageView : Component;
