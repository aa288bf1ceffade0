using QvEngine;
using QvEngine.Layouts;

namespace Game.Battle.Hud;

/// <summary>Lies on a unit that can be chosen, and is tapped in its place.</summary>
public sealed class UISelectTargetFx : Component
{
    [Bind] private GameObject _cardFx;
    [Bind] private GameObject _fieldFx;

    private SelectTargetContainer _container;

    /// <summary>The player has chosen this unit.</summary>
    public event Action<SelectTargetContainer>? Selected;

    public void SetInfo(UseFunctionCategory category, long id, long targetId, bool cardUnit, params int[] param)
    {
        _cardFx.SetActive(cardUnit);
        _fieldFx.SetActive(!cardUnit);
        _container = new SelectTargetContainer(category, id, targetId, param);
    }

    [Bind] private void OnClick() => Selected?.Invoke(_container);
}
