using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui;

/// <summary>The large picture behind a page of the lobby. It stays as long as the lobby and is only shown and hidden.</summary>
public abstract class ContentBgBase : ContentViewBase
{
    [Bind] private GameObject _root;

    public virtual void SetActive(bool isValue) => _root.SetActive(isValue);
}
