namespace QvApiModels.Auth;

/// <summary>The store from which a build was installed. The shop has its own list, with another meaning of 0.</summary>
public enum StoreType
{
    All = 0,
    Editor = 1,
    Android = 2,
    Apple = 3,
    OneStore = 4,
    Huawei = 5,
}
