using QvEngine;
using QvEngine.Input;
using QvEngine.Layouts;

namespace Showings.Gallery;

/// <summary>Sits on a button and leaves the page for another one.</summary>
public sealed class PageKey : Component
{
    /// <summary>A name that <see cref="Showing"/> knows.</summary>
    public string Opens { get; set; } = Showing.Home;

    /// <summary>Whether the device's back key does the same.</summary>
    public bool AnswersBack { get; set; }

    protected override void OnFrame()
    {
        if (AnswersBack && InputState.BackPressed) Open();
    }

    [Bind]
    private void Open() => Showing.Leave(GameObject, Opens);
}
