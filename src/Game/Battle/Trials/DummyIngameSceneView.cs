using Game.Shell;
using QvEngine;
using QvEngine.Drawing;
using QvEngine.Layouts;
using QvEngine.Widgets;

namespace Game.Battle.Trials;

/// <summary>The keys of the battle that is none.</summary>
public sealed class DummyIngameSceneView : SceneViewBase
{
    [Bind] private Text _txtGameMode;
    [Bind] private GameObject _goNoBattle;
    [Bind] private Button _btnClear;
    [Bind] private Button _btnFail;
    [Bind] private Button[] _btnHelpers;
    [Bind] private Text[] _txtHelperCounts;

    private DummyIngameScene _scene = null!;

    public override void OnInitialize(IScene scene)
    {
        _scene = (DummyIngameScene)scene;
        _txtGameMode.Value = DataManager.GameMode.GameMode.ToString();
        _btnClear.Interactable = _btnFail.Interactable = _scene.HasReport;
        _goNoBattle.SetActive(!_scene.HasReport);
        UpdateView_Supplies();
    }

    /// <summary>A slot that the helper does not have has no key.</summary>
    public void UpdateView_Supplies()
    {
        var boosts = DataManager.Helper.SelectedHelper?.Boosts ?? [];
        for (int i = 0; i < _btnHelpers.Length; i++)
        {
            _btnHelpers[i].Interactable = i < boosts.Length;
            _txtHelperCounts[i].Value = i < boosts.Length ? boosts[i].GetCountString() : "";
        }
    }

    [Bind]
    private void OnClick_Clear() => _scene.Clear();

    [Bind]
    private void OnClick_Fail() => _scene.Fail();

    [Bind]
    private void OnClick_Helper01() => _scene.UseSupplies(0);

    [Bind]
    private void OnClick_Helper02() => _scene.UseSupplies(1);

    [Bind]
    private void OnClick_Helper03() => _scene.UseSupplies(2);
}
