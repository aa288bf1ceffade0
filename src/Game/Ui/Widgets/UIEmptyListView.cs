using Game.Services.Texts;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;

namespace Game.Ui.Widgets;

/// <summary>Stands where a list would be, and says why there is none.</summary>
public sealed class UIEmptyListView : Component
{
    [Bind] private Text _ulText;

    public void SetActive(bool active) => GameObject.SetActive(active);

    public void UpdateView(string stringId) => _ulText.Value = LocalText.GetString(stringId);
}
