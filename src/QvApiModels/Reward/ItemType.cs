namespace QvApiModels.Reward;

public enum ItemType
{
    Currency = 0,
    Item = 1,
    Hero = 2,
    Helper = 3,
}
